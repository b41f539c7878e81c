import { testBadLine } from './badLine';

testBadLine('answer');

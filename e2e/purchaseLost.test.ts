import { testBadLine } from './badLine';

testBadLine('request');

import { test } from './browser';
import { walk } from './walks';

test('with three seconds an answer, tabs that go to another shop edit and show that one', ({
  page,
}) => walk(page, [['preview'], ['exit'], ['switch', 21], ['edit']], 3000));

import { test } from './browser';
import { walk } from './journey';
import { keyboard } from './shopper';

test('a new customer account, from its first day to its last, by the keys alone', ({
  page,
  demo,
}) => walk({ page, demo, hand: keyboard(page), isNew: true, isForgetful: false }));

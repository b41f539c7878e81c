const mockKept = new Map<string, string>();
jest.mock('./keyValueStorage', () => ({
  keyValueStorage: {
    get: (key: string) => mockKept.get(key),
    set: (key: string, text: string) => mockKept.set(key, text),
  },
}));

const pushOf = (identifier: string) => ({
  notification: {
    date: 1,
    request: { identifier, trigger: null, content: { data: { identifier } } },
  },
});
type Open = (response: ReturnType<typeof pushOf>) => void;
const mockPhone: { first: ReturnType<typeof pushOf>; open?: Open } = { first: pushOf('sale') };
jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => {},
  getLastNotificationResponse: () => mockPhone.first,
  clearLastNotificationResponse: () => {},
  addNotificationResponseReceivedListener: (open: Open) => {
    mockPhone.open = open;
    return { remove: () => {} };
  },
}));

/** Runs the app's code anew, to which Android hands the push again that has started the app. */
function start() {
  jest.resetModules();
  const told: unknown[] = [];
  const { push } = require('./push') as typeof import('./push');
  push.onOpening((data) => told.push(data.identifier));
  return told;
}

test('a push that has started the app is not opened again when a new language restarts it', () => {
  const told = start();
  mockPhone.open?.(pushOf('news'));
  expect([told, start()]).toEqual([['sale', 'news'], []]);
});

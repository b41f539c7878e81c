import { CONFIG } from '@/config/config';
import { isBridge, resultIn } from './hikoPages';

beforeAll(() => {
  CONFIG.HIKO_BRIDGE_URL = 'https://static.example/integration/hiko.html';
  CONFIG.HIKO_LOGIN_URL = 'https://login.example/js/login.html';
});

test.each([
  ['the bridge, with a query of its own', 'https://static.example/integration/hiko.html?v=2', true],
  [
    'no page that names the bridge',
    'https://evil.example/?https://static.example/integration/hiko.html',
    false,
  ],
  ['no host that begins like it', 'https://static.example.evil.test/integration/hiko.html', false],
  ['not without encryption', 'http://static.example/integration/hiko.html', false],
])('%s', (_case, url, expected) => expect(isBridge(url)).toBe(expected));

test.each([
  [
    'a result in base 64 keeps its plus',
    'https://login.example/js/login.html?en=a+b%2F%3D',
    'a+b/=',
  ],
  [
    'one that cannot be decoded stays as it is',
    'https://login.example/js/login.html?en=50%',
    '50%',
  ],
  ['an empty one is none', 'https://login.example/js/login.html?en=', ''],
  ['so is one further on', 'https://login.example/js/login.html?from=x&en=abc', ''],
  ['and one on another page', 'https://evil.example/js/login.html?en=abc', ''],
])('%s', (_case, url, expected) => expect(resultIn(url)).toBe(expected));

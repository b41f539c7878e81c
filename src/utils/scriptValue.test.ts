import { scriptValue } from './scriptValue';

test('a value comes out of a script as it went in, and can end nothing', () => {
  const value = { en: `');alert(1)//</script><!--\u2028"\\\u2029`, list: [1, null] };
  const written = scriptValue(value);
  expect(written).not.toMatch(/[<\u2028\u2029]/);
  // oxlint-disable-next-line no-eval -- as a page would
  expect((0, eval)(`(${written})`)).toEqual(value);
});

test('what is missing is null', () => expect(scriptValue(undefined)).toBe('null'));

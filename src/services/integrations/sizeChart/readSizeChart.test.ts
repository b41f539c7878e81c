import { readSizeChart } from './readSizeChart';

const chart = (layout: unknown, tables?: unknown) => ({
  sizings: [{ layout: { data: layout }, tables }, { layout: { data: [{ type: 5 }] } }],
  settings: { maxNumDecimals: '1' },
});

test.each([
  ['a web page', '<html></html>'],
  ['no charts', { sizings: [] }],
  ['a table that is not there', chart([{ type: 1, value: 'body' }], null)],
  [
    'tabs and pictures without any',
    chart([{ type: 3, data: null }, { type: 9 }, { type: 6 }, null]),
  ],
  ['a kind that nobody knows', chart([{ type: 'constructor' }, { type: 42, value: 'x' }])],
])('there is no chart in %s', (_case, payload) => {
  expect(readSizeChart(payload)).toBeNull();
});

test('pictures with texts, and a table, of the first chart alone', () => {
  const cell = { value: 80, unitType: 'cm' };
  const layout = [
    { type: 9, data: [{ image: { url: 'https://a.test/1.png' }, html: '<p>Chest</p>' }] },
    { type: 1, value: 7 },
  ];
  expect(readSizeChart(chart(layout, { 7: { data: [[cell], null, []] } }))).toEqual({
    items: [
      { kind: 'image', url: 'https://a.test/1.png' },
      { kind: 'html', html: '<p>Chest</p>' },
      { kind: 'table', rows: [[{ value: '80', unitType: 'cm' }]] },
    ],
    maxNumDecimals: 1,
    autoSelectUnitFromCountry: false,
  });
});

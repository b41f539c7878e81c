import { groupHistoryByMonth } from './groupHistoryByMonth';

test('entries stand under their month, latest first, whatever their order; undated ones nowhere', () => {
  const dates = ['2024-02-10', '2023-03-01', undefined, '2024-03-05', 'soon', '2024-03-28'];
  const list = groupHistoryByMonth(dates.map((createdAt) => ({ createdAt })));
  expect(list.map(({ data }) => (typeof data === 'string' ? data : data.createdAt))).toEqual([
    'Mar 2024',
    '2024-03-28',
    '2024-03-05',
    'Feb 2024',
    '2024-02-10',
    'Mar 2023',
    '2023-03-01',
  ]);
  expect(new Set(list.map(({ key }) => key)).size).toBe(list.length);
});

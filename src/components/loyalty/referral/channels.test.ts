import { channels } from './channels';

const link = 'https://linden.test/?a=1&b=2';
const option = { title: 'Tea & cake?', body: '50% off' };

test.each([
  ['x', { text: option.title, url: link }],
  ['email', { subject: option.title, body: `${option.body}  \nShare link: ${link}` }],
])('whatever the merchant writes arrives whole by %s', (channel, texts) => {
  const { search } = new URL(channels[channel]!.address(link, { channel, ...option }));
  expect(Object.fromEntries(new URLSearchParams(search))).toEqual(texts);
});

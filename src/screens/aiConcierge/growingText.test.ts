import { growingText } from './growingText';

const whole = 'Two gifts:\n- **[Mug](https://shop.example/products/mug)**\n2. Tea';

test.each([
  ['a link is its words until its address is there', 'A [Mug](https://shop.exa', 'A Mug'],
  ['a list makes no heading of the line above it', 'Two gifts:\n-', 'Two gifts:'],
  ['strong words are so from the first one on', 'Take the **linen ', 'Take the **linen**'],
  ['what is whole stays as it is', whole, whole],
])('while an answer grows, %s', (_case, text, shown) => {
  expect(growingText(text)).toBe(shown);
});

import { regularFaces } from './regularFaces';

test.each([
  ["font-family: 'Poppins'", "font-family: 'Poppins-Regular'"],
  ['font-family:Raleway; color: red', 'font-family: Raleway-Regular; color: red'],
  ["font-family: 'Open Sans', serif", "font-family: 'Open Sans-Regular', serif"],
  ['font-family: &quot;Dancing Script&quot;', 'font-family: &quot;Dancing Script-Regular&quot;'],
  ["font-family: 'Unna-Regular'", "font-family: 'Unna-Regular'"],
  ['font-family: Unna-Regular', 'font-family: Unna-Regular-Regular'],
])('%s becomes %s', (written, drawn) => {
  const text = (style: string) => `<p style="${style}">font-family</p><b style="${style}">!</b>`;
  expect(regularFaces(text(written))).toBe(text(drawn));
});

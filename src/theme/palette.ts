type Step = 100 | 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900 | 1000;
type Scale<Name extends string> = Record<`${Name}${Step}`, string>;

/** Ten steps of one colour, keyed by its name and the step: gray100 to gray1000. */
function createColors<Name extends string>(name: Name, ...steps: string[]): Scale<Name> {
  const keys = Array.from({ length: 10 }, (_, i) => [`${name}${(i + 1) * 100}`, steps[i]]);
  return Object.fromEntries(keys) as Scale<Name>;
}

// prettier-ignore
export const gray = createColors('gray', '#F8F8F8', '#F5F5FA', '#EBEBF0', '#DDDDE3', '#C4C4CF', '#A6A6B0', '#808089', '#64646D', '#515158', '#38383D');
// prettier-ignore
export const blue = createColors('blue', '#F0F8FF', '#DBEEFF', '#C2E1FF', '#94CDFF', '#5CB3FF', '#1A94FF', '#0B74E5', '#0D5BB5', '#074183', '#052E5C');
// prettier-ignore
const lucian = createColors('lucian', '#F1EFFE', '#DDD8F7', '#C9C2F0', '#A095E2', '#7867D4', '#4F3AC6', '#270DB8', '#1F0A93', '#17086E', '#10054A');
// prettier-ignore
export const green = createColors('green', '#03401F', '#D7FAE0', '#B7EFC3', '#78DA90', '#2DC26D', '#00AB56', '#079449', '#007D3A', '#04592C', '#03401F');
// prettier-ignore
const persia = createColors('persia', '#EFF4F7', '#DFEAEF', '#BFD4DF', '#BFD4DF', '#8EA7BB', '#7392A9', '#415872', '#445765', '#2E3A44', '#171E22');
// prettier-ignore
export const yellow = createColors('yellow', '#FFFCED', '#FFF5C7', '#FFE880', '#FFD530', '#FFC400', '#FFB700', '#CC8100', '#CC8100', '#B26500', '#995200');
// prettier-ignore
export const red = createColors('red', '#FFF0F1', '#FFDBDE', '#FFB8BC', '#FF99A0', '#FF707A', '#FF424E', '#D93843', '#BF1D28', '#910F17', '#6E0B12');
// prettier-ignore
const purple = createColors('purple', '#F5F1FD', '#E9E1FD', '#DED0FE', '#BFA4FE', '#A079FC', '#8352FA', '#733DF2', '#6028E0', '#4617B2', '#371585');
// prettier-ignore
export const orange = createColors('orange', '#FFE0B3', '#FFD699', '#FFD282', '#FEAB41', '#FE9200', '#ED6203', '#BE4E02', '#8E3B02', '#5F2701', '#2F1401');

/** The fixed palette, for colours that must not follow the merchant's design. */
export const colors = {
  ...gray,
  ...blue,
  ...lucian,
  ...green,
  ...persia,
  ...yellow,
  ...red,
  ...purple,
  ...orange,
  white: '#FFFFFF',
  black: '#212121',
  disabled: '#EBEBF0',
  card: '#F6F6F7',
};

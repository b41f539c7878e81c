import Svg, { Circle, Path } from 'react-native-svg';

const signs: Record<string, string | undefined> = {
  lucky_star: 'M50 22l8.5 18 19.5 2.5-14.5 13.5 4 19.5L50 65.5l-17.5 10 4-19.5L22 42.5l19.5-2.5z',
  thumbs_up: 'M26 46h10v28H26zM40 46l10-22q8 0 7 9l-2 9h16q5 1 4 7l-5 20q-1 5-6 5H40z',
  thanks: 'M50 76C20 56 24 32 38 32q8 0 12 8 4-8 12-8c14 0 18 24-12 44z',
};

/** Stands over the survey, in the style that the merchant chose; some styles have none. */
export function SurveyPicture({ style }: { style?: unknown }) {
  const sign = signs[String(style)];
  if (!sign) return null;
  return (
    <Svg aria-hidden width={100} height={100} viewBox="0 0 100 100">
      <Circle cx={50} cy={50} r={48} fill="#FDF1D6" />
      <Path d={sign} fill="#F6B73C" strokeLinejoin="round" stroke="#F6B73C" strokeWidth={3} />
    </Svg>
  );
}

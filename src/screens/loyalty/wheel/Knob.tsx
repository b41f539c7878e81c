import Svg, { Circle, Path } from 'react-native-svg';

/** The pointer over the wheel's middle, which points up. */
export const Knob = ({ size }: { size: number }) => (
  <Svg width={size} height={(size * 100) / 57} viewBox="0 0 57 100" aria-hidden>
    <Path d="M28.5 0L47 38H10z" fill="#FFF" />
    <Circle cx={28.5} cy={50} r={26} fill="#FFF" />
    <Circle cx={28.5} cy={50} r={17} fill="#BB254A" />
  </Svg>
);

import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

const RAYS = 10;
const ray = (index: number) => {
  const at = (turn: number) => {
    const angle = (2 * Math.PI * turn) / RAYS;
    return `${(100 * Math.sin(angle)).toFixed(1)} ${(-100 * Math.cos(angle)).toFixed(1)}`;
  };
  return `M0 0L${at(index)}L${at(index + 0.5)}Z`;
};
const rays = Array.from({ length: RAYS }, (_, index) => ray(index)).join('');

/** Behind the gift that comes next. */
export const TodayRays = ({ color }: { color: string }) => (
  <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]}>
    <Svg
      width="100%"
      height="100%"
      viewBox="-50 -50 100 100"
      preserveAspectRatio="xMidYMid slice"
      aria-hidden
    >
      <Path d={rays} fill="#FFFFFF" fillOpacity={0.16} />
    </Svg>
  </View>
);

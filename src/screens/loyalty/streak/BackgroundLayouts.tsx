import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** A panel as wide as the card whose top edge bulges upwards. Units are hundredths of the width. */
const panel = (height: number) => {
  const top = 78 - height;
  return `M0 ${top + 9}Q50 ${top - 9} 100 ${top + 9}V78H0Z`;
};

/** Three panels, one before the other, at the card's foot. */
export const BackgroundLayouts = () => (
  // phones take a share of the card's height without its padding
  <View style={StyleSheet.absoluteFill}>
    <Svg viewBox="0 0 100 78" preserveAspectRatio="none" style={styles.foot} aria-hidden>
      <Path d={panel(78)} fill="#FFF" fillOpacity={0.13} />
      <Path d={panel(66)} fill="#FFF" fillOpacity={0.17} />
      <Path d={panel(54.5)} fill="#272727" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  foot: { position: 'absolute', bottom: 0, start: 0, width: '100%', height: '70%' },
});

import { StyleSheet } from 'react-native';

// Android draws its own shadow from the elevation; elsewhere full black would be a hard edge.
const shadow = (shadowRadius: number, height: number, elevation: number) => ({
  shadowColor: 'rgba(0,0,0,1)',
  shadowOpacity: 0.12,
  shadowRadius,
  shadowOffset: { width: 0, height },
  elevation,
});

export const shadowStyles = StyleSheet.create({
  boxShadow: shadow(10, 4, 10),
  boxShadow_1: shadow(2, 2, 2),
  boxShadow_2: shadow(2, 0, 10),
  spacer: { flex: 1 },
});

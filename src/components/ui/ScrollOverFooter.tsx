import { useState, type ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView } from './ScrollView';

interface ScrollOverFooterProps {
  children: ReactNode;
  footer: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** What a sheet's title row and the room around its content take of the window's height. */
const FRAME = 100;

/** The content of a sheet whose buttons stay in view, however small the phone: only what is above them scrolls. */
export function ScrollOverFooter({
  children,
  footer,
  contentContainerStyle,
}: ScrollOverFooterProps) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [footerHeight, setFooterHeight] = useState(100);
  const room = height * 0.9 - FRAME - bottom - footerHeight;
  return (
    <View style={styles.column}>
      <ScrollView
        nestedScrollEnabled
        style={{ maxHeight: Math.max(room, height / 5) }}
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </ScrollView>
      <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
        {footer}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });

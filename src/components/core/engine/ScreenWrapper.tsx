import { useLayoutEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenContext } from './ScreenProvider';

interface ScreenWrapperProps {
  header?: ReactNode;
  /** Drawn when the screen has no header of its own. */
  headerDefault?: ReactNode;
  /** False for a screen that draws its header itself. */
  headerShown?: boolean;
  /** A text or its key; shows under the header in designs with large titles. */
  largeTitle?: string;
  children?: ReactNode;
}

/** A screen's header above its content. */
export function ScreenWrapper({
  header,
  headerDefault,
  headerShown = true,
  largeTitle,
  children,
}: ScreenWrapperProps) {
  const [, set] = useScreenContext(() => undefined);
  // Before the effects of the screen itself, which may have a title of its own.
  useLayoutEffect(() => {
    if (largeTitle) set({ largeTitle });
  }, [set, largeTitle]);

  const shown = headerShown && (header ?? headerDefault);
  return (
    <View style={styles.screen}>
      {shown ? <View style={styles.header}>{shown}</View> : null}
      <ScreenWrapper.Content>{children}</ScreenWrapper.Content>
    </View>
  );
}

ScreenWrapper.Content = function Content({ children }: { children?: ReactNode }) {
  return <View style={styles.content}>{children}</View>;
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { zIndex: 1000 },
  content: { flex: 1, zIndex: -1 },
});

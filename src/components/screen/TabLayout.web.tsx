import { useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import type { TabLayout as Phone } from './TabLayout';

/**
 * A browser draws the other tabs beneath the one in front: without this the Tab key walks through all of them.
 */
export const TabLayout: typeof Phone = ({ children }) => {
  const { key } = useRoute();
  const isInFront = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  const content = useRef<ViewInstance>(null);
  useEffect(() => {
    const node = content.current as unknown as HTMLElement | null;
    // the whole tab with its header, which the navigator hides from screen readers alone
    const tab = node?.closest<HTMLElement>('[aria-hidden="true"]');
    if (isInFront || !tab) return undefined;
    tab.inert = true;
    return () => void (tab.inert = false);
  }, [isInFront]);
  return (
    <View ref={content} style={styles.content}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ content: { flex: 1 } });

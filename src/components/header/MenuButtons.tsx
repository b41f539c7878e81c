import { StyleSheet } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { DrawerButton } from './DrawerButton';
import { HeaderBackButton } from './HeaderBackButton';
import { useIsMenuPage } from './useIsInDrawer';

/** The menu's button, and on a page that the menu opened the way back: it has no tabs. */
export function MenuButtons({ color }: { color?: string }) {
  if (!useIsMenuPage()) return <DrawerButton color={color} />;
  return (
    <HStack>
      <HeaderBackButton
        canGoBack
        color={color}
        hitSlop={{ top: 10, bottom: 10, left: 4 }}
        style={styles.back}
      />
      <DrawerButton color={color} style={styles.menu} />
    </HStack>
  );
}

// side by side each is 44 points wide or nearly so, and both end before the title
const styles = StyleSheet.create({
  back: { paddingHorizontal: 8, marginStart: -8 },
  menu: { paddingHorizontal: 10, marginStart: 0 },
});

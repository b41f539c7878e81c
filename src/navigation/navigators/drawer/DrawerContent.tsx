import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlatList } from '@/components/ui/FlatList';
import { findTab, navigateInApp } from '@/routing/designLinks';
import { navigationRef } from '@/routing/navigationRef';
import { needsSignIn } from '@/routing/signIn';
import { useNavigationData } from '@/services/design/useNavigationData';
import { useAppStore } from '@/stores/appStore';
import { DrawerContentDetail } from './DrawerContentDetail';
import { DrawerItem } from './DrawerItem';
import { isCurrent } from './isCurrent';
import type { DrawerMenuItem } from './menuItems';
import { MenuFailed, MenuSkeleton } from './MenuStates';
import { MenuPage } from './MenuPage';
import { useLevels } from './useLevels';
import { useMenuItems, useSideMenu } from './useSideMenu';

interface DrawerContentProps {
  width: number;
  onClose: () => void;
}

/** The entries. Those with entries of their own open a page beside the list. */
export function DrawerContent({ width, onClose }: DrawerContentProps) {
  const { settings } = useSideMenu();
  const { items, isFetching, hasFailed, refetch } = useMenuItems(useNavigationData().side_menu);
  const { opened, level, position, isThere, open, goTo } = useLevels();
  const [front] = useState(() => navigationRef.getCurrentRoute());

  useEffect(
    () =>
      useAppStore.subscribe(({ customer }, { customer: before }) => {
        if (customer.id && !before.id) onClose(); // the page that asked for the sign-in comes next
      }),
    [onClose],
  );

  const press = (item: DrawerMenuItem) => {
    if (item.items.length > 0) {
      open(item);
      return;
    }
    const { redirectPage, resourceId: redirectId, params, screenName } = item;
    const target = { redirectPage, redirectId, params, type: 'navigate' } as const;
    // behind the sign-in sheet the menu waits for the shopper who changes their mind
    if (!needsSignIn(findTab(target)?.screen ?? screenName)) onClose();
    // a browser then knows the closed menu before the page: its back button doesn't stop there
    setTimeout(navigateInApp, 0, target);
  };

  if (hasFailed) return <MenuFailed isTrying={isFetching} onRetry={refetch} />;
  if (isFetching && items.length === 0) return <MenuSkeleton />;
  const gap = Number(settings.gap ?? 20);
  const pageAt = (at: number) => ({
    level: at,
    position,
    width,
    isActive: at === level,
    isThere: isThere(at),
  });
  return (
    <View style={styles.content}>
      <MenuPage {...pageAt(0)}>
        <FlatList
          data={items}
          keyExtractor={({ id }) => id}
          contentContainerStyle={{ gap, paddingVertical: 20 }}
          renderItem={({ item }) => (
            <DrawerItem
              item={item}
              isTopLevel
              isFocused={isCurrent(item, front)}
              onPressItemDetail={press}
            />
          )}
        />
      </MenuPage>
      {opened.map((item, place) => (
        <MenuPage key={`${place} ${item.id}`} {...pageAt(place + 1)}>
          <DrawerContentDetail
            menuItemDetail={item}
            onGoBack={() => goTo(place)}
            onPressMenuItem={press}
          />
        </MenuPage>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });

import { StyleSheet, View } from 'react-native';
import { plusIcon } from '@/components/assets/icons';
import { Apology } from '@/components/ui/Apology';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import type { OfferedTab } from './bottomBarTabs';
import { DragDropItem } from './DragDropItem';
import { NavigationEditorPage } from './NavigationEditorPage';
import { RemoveButton } from './RemoveButton';
import { SortableRows } from './SortableRows';
import { useAdminNavigation } from './useAdminNavigation';
import { useBottomBarTabs } from './useBottomBarTabs';

/** Chooses the tabs of the app and their order. */
export function BottomBarScreen({ onPressTitle }: { onPressTitle: () => void }) {
  const { t } = useTranslation();
  const { isUpdateNavigation: disabled } = useAdminNavigation();
  const { count, shown, addable, isRemovable, remove, reorder, add, ...screens } =
    useBottomBarTabs();
  const look = ({ key, icon, title }: OfferedTab) => ({
    icon,
    title: t(title),
    plainText: key.includes('custompage') ? `(${t('zudovod_design:custom_screen')})` : undefined,
  });
  return (
    <NavigationEditorPage
      title={t('zudovod_design:bottom_bar')}
      description={t('zudovod_design:bottom_bar_description')}
      onPressTitle={onPressTitle}
    >
      <Typography color={colors.gray800}>
        {t('zudovod_design:bottom_bar_showing_items', { number: count })}
      </Typography>
      <SortableRows
        disabled={disabled}
        data={shown}
        keyOf={({ key }) => key}
        onSort={reorder}
        renderRow={(tab, place) => (
          <DragDropItem
            {...look(tab)}
            place={place}
            rightItem={
              <RemoveButton
                title={t(tab.title)}
                disabled={disabled || !isRemovable}
                onPress={() => remove(tab)}
              />
            }
          />
        )}
      />
      <View style={styles.band} />
      <Typography role="heading" fontWeight={500} color={colors.gray1000}>
        {t('zudovod_design:bottom_bar_drag_drop_description')}
      </Typography>
      <View style={styles.addable}>
        {addable.map((tab) => (
          <DragDropItem
            key={tab.key}
            {...look(tab)}
            rightItem={
              <TouchableOpacity
                aria-label={`${t('zudovod_design:button_add')}: ${t(tab.title)}`}
                disabled={disabled}
                onPress={() => add(tab)}
                style={styles.add}
              >
                <Icon xml={plusIcon} size={24} color={colors.blue700} />
              </TouchableOpacity>
            }
          />
        ))}
      </View>
      {screens.hasFailed ? (
        <Apology
          message={t('zudovod_design:home_screens_failed')}
          onRetry={() => void screens.refetch()}
        />
      ) : null}
    </NavigationEditorPage>
  );
}

const styles = StyleSheet.create({
  // from edge to edge of the page
  band: { height: 8, marginHorizontal: -16, backgroundColor: colors.gray300 },
  addable: { gap: 12 },
  add: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

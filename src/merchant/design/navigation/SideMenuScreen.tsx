import NiceModal from '@ebay/nice-modal-react';
import { plusIcon } from '@/components/assets/icons';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useAdminNavigationStore } from '@/stores/adminNavigation';
import type { SideMenuItem } from '@/stores/navigation';
import { colors } from '@/theme/palette';
import { BackgroundSection } from './BackgroundSection';
import { DragDropItem } from './DragDropItem';
import { LinkLabel } from './LinkLabel';
import { NavigationEditorPage } from './NavigationEditorPage';
import { SideMenuItemEditorSheet } from './SideMenuItemEditorSheet';
import { SideMenuItemRight } from './SideMenuItemRight';
import { SortableRows } from './SortableRows';
import { useAdminNavigation } from './useAdminNavigation';
import { useLinkLabels } from './useLinkLabels';

/** What a side menu may hold, fewest and most. */
const FEWEST_ENTRIES = 3;
const MOST_ENTRIES = 10;

const edit = (item: SideMenuItem) =>
  void NiceModal.show(SideMenuItemEditorSheet, { type: 'edit', item });

/** Changes the entries of the side menu and the picture behind them. */
export function SideMenuScreen({ onPressTitle }: { onPressTitle: () => void }) {
  const { t } = useTranslation();
  const { isUpdateNavigation: disabled } = useAdminNavigation();
  const entries = useAdminNavigationStore((state) => state.sideMenuDraft.data) ?? [];
  const setSideMenuDraft = useAdminNavigationStore((state) => state.setSideMenuDraft);
  const labelOf = useLinkLabels(entries);
  const isFull = entries.length >= MOST_ENTRIES;
  return (
    <NavigationEditorPage
      title={t('zudovod_design:side_menu')}
      description={t('zudovod_design:side_menu_description')}
      onPressTitle={onPressTitle}
    >
      <BackgroundSection disabled={disabled} />
      <Typography color={colors.gray800}>
        {t('zudovod_design:side_menu_showing_items', { number: entries.length })}
      </Typography>
      <Button
        fullWidth
        variant="secondary"
        title={t('zudovod_design:button_add_more')}
        icon={plusIcon}
        textColor={colors.gray1000}
        disabled={disabled || isFull}
        onPress={() => void NiceModal.show(SideMenuItemEditorSheet, { type: 'add' })}
        style={{ borderColor: colors.gray500 }}
      />
      <SortableRows
        disabled={disabled}
        data={entries}
        keyOf={({ id }) => String(id)}
        onSort={(data) => setSideMenuDraft({ data })}
        renderRow={(entry, place) => {
          const title = t(entry.title ?? '');
          return (
            <DragDropItem
              title={title}
              place={place}
              subTitle={
                <LinkLabel label={labelOf(entry)} disabled={disabled} onPress={() => edit(entry)} />
              }
              rightItem={
                <SideMenuItemRight
                  title={title}
                  disabled={disabled}
                  isRemovable={entries.length > FEWEST_ENTRIES}
                  onEdit={() => edit(entry)}
                  onRemove={() =>
                    setSideMenuDraft({ data: entries.filter(({ id }) => id !== entry.id) })
                  }
                />
              }
            />
          );
        }}
      />
    </NavigationEditorPage>
  );
}

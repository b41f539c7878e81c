/*
 * Shows a bottom sheet with one row for each navigation editor and marks the open one with a
 * heavier title and a tick. A tap runs `choose`, which hides the sheet and then either calls
 * `onSwitch` at once or passes it to the discard dialog as the step after confirming. Two flags
 * from `useAdminNavigation` decide between them: whether there are unsaved edits and whether a
 * save is running.
 */
import NiceModal from '@ebay/nice-modal-react';
import { StyleSheet } from 'react-native';
import { tickCircleFillIcon } from '@/components/assets/icons';
import { ActionSheet } from '@/components/ui/ActionSheet';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useNiceBottomSheet } from '@/components/ui/useNiceBottomSheet';
import { MODAL_IDS } from '@/config/modalIds';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { bottomBarPicture, sideMenuPicture } from '../../icons';
import type { NavigationEditor } from './EditingNavigationScreen';
import { useAdminNavigation } from './useAdminNavigation';

interface SwitchNavigationScreenSheetProps {
  /** The editor that is open. */
  screen: NavigationEditor;
  /**
   * Also gets the name of the editor that is already open when its own row is tapped.
   */
  onSwitch: (screen: NavigationEditor) => void;
}

/**
 * The rows appear in this order. `as const` keeps each name a literal type, so that it can be
 * passed on as a `NavigationEditor`.
 */
const editors = [
  { name: 'SideMenuScreen', title: 'zudovod_design:side_menu', picture: sideMenuPicture },
  { name: 'BottomBarScreen', title: 'zudovod_design:bottom_bar', picture: bottomBarPicture },
] as const;

/** Leads from one navigation editor to the other, and asks before unsaved edits are lost. */
export const SwitchNavigationScreenSheet = NiceModal.create(
  ({ screen, onSwitch }: SwitchNavigationScreenSheetProps) => {
    const { t } = useTranslation();
    const { modal, bottomSheetRef, onDismiss } = useNiceBottomSheet();
    const { isChangeData, isUpdateNavigation } = useAdminNavigation();
    const choose = (name: NavigationEditor) => {
      // Hidden before anything else opens, so both ways out leave the sheet behind. Its promise is
      // not waited for.
      void modal.hide();
      // what is just being saved is not lost, and can't be discarded any more
      if (!isChangeData || isUpdateNavigation) return onSwitch(name);
      // With edits and no save running, a tap on the bottom bar's row leads here, and
      // `onSwitch('BottomBarScreen')` waits for `onConfirm`. If the dialog is left without
      // confirming, this code switches nothing.
      return void NiceModal.show(MODAL_IDS.DISCARD_CHANGES_MODAL, {
        type: 'navigation',
        onConfirm: () => onSwitch(name),
      });
    };
    return (
      <ActionSheet
        modalRef={bottomSheetRef}
        title={t('zudovod_design:navigation')}
        autoClose={false}
        onDismiss={onDismiss}
        items={editors.map(({ name, title, picture }) => ({
          action: () => choose(name),
          title: (
            <HStack gap={12} style={styles.row}>
              <SvgText xml={picture} width={40} height={40} />
              <Typography fontWeight={name === screen ? 600 : 400} style={styles.title}>
                {t(title)}
              </Typography>
              {name === screen ? <Icon xml={tickCircleFillIcon} color={colors.blue700} /> : null}
            </HStack>
          ),
        }))}
      />
    );
  },
);

const styles = StyleSheet.create({ row: { width: '100%' }, title: { flex: 1 } });

import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { ActionSheet, type ActionSheetItem } from '@/components/ui/ActionSheet';
import type { BottomSheetRef } from '@/components/ui/BottomSheet';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { closeIcon, threeDotIcon } from '../../icons';
import { FloatingButton } from './FloatingButton';

interface ActionRowProps {
  icon: string;
  title: string;
  color: string;
}
export const ActionRow = ({ icon, title, color }: ActionRowProps) => (
  <HStack gap={12} style={styles.row}>
    <Icon xml={icon} size={20} color={color} />
    <Typography color={color} style={styles.label}>
      {title}
    </Typography>
  </HStack>
);

interface PreviewControlProps {
  sheet: RefObject<BottomSheetRef | null>;
  /** What else can be done there than leave. */
  items?: ActionSheetItem[];
  onExit: () => void;
}

/** Floats over a shop that a merchant looks at, and opens a sheet with the way back. */
export function PreviewControl({ sheet, items = [], onExit }: PreviewControlProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const title = t('zudovod:preview_actions');
  const exit = t('zudovod:button_exit_preview_mode');
  return (
    <>
      <FloatingButton label={title} onPress={() => sheet.current?.show()}>
        <Icon xml={threeDotIcon} size={24} color={colors.white} />
      </FloatingButton>
      <ActionSheet
        modalRef={sheet}
        title={title}
        items={[
          ...items,
          {
            title: <ActionRow icon={closeIcon} title={exit} color={theme.text} />,
            action: onExit,
          },
        ]}
        visibleCancel={false}
        onDismiss={() => sheet.current?.dismiss()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%' },
  label: { flexShrink: 1 },
});

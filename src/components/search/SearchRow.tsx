import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import { useIsBottomTab } from '@/components/header/useIsBottomTab';
import { HStack } from '@/components/ui/HStack';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { goBack } from '@/routing/navigate';
import { useBranding, useTheme } from '@/theme/theme';

/** A search field with the way back beside it, in place of a title. */
export function SearchRow({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isTab = useIsBottomTab() > 0;
  const isLumen = useBranding().branding.settings?.header_type === 'lumen';
  return (
    <HStack gap={12} style={styles.row}>
      {!isTab && !isLumen && <HeaderBackButton />}
      <View style={styles.field}>{children}</View>
      {isLumen && (
        <TouchableOpacity hitSlop={12} onPress={goBack}>
          <Typography fontWeight={600} color={theme.header_icon_color}>
            {t('common:button_cancel')}
          </Typography>
        </TouchableOpacity>
      )}
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16 },
  field: { flex: 1 },
});

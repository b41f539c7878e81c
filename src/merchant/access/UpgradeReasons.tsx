import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { checkCircleOutline } from '@/components/assets/icons';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { Ground } from '@/theme/Ground';
import { colors } from '@/theme/palette';

/** What speaks for the current design format, above the button that moves the shop to it. */
export function UpgradeReasons({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Ground color={colors.black}>
      <View style={styles.panel}>
        <Typography fontSize={16} fontWeight={600} color={colors.white}>
          {t('zudovod_design:modal_ask_update_whatsmore')}
        </Typography>
        {([1, 2, 3] as const).map((line) => (
          <HStack key={line} gap={8}>
            <Icon xml={checkCircleOutline} size={20} color={colors.green500} />
            <Typography color={colors.white} style={styles.text}>
              {t(`zudovod_design:modal_ask_update_whatsmore_title${line}`)}
            </Typography>
          </HStack>
        ))}
        {children}
      </View>
    </Ground>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: colors.black },
  text: { flex: 1 },
});

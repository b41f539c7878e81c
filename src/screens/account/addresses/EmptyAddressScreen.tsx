import { StyleSheet, View } from 'react-native';
import { mapsIcon } from '@/components/assets/icons';
import { Button } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';

/** For a customer without an address. */
export function EmptyAddressScreen({ onAdd }: { onAdd: () => void }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={styles.page}>
      <Icon xml={mapsIcon} size={100} color={theme.text} />
      <Typography role="heading" fontSize={16} fontWeight={500} textAlign="center">
        {t('account:address_empty')}
      </Typography>
      <Typography textAlign="center" colorVariant="secondary">
        {t('account:address_empty_description')}
      </Typography>
      <Button
        fullWidth
        title={t('account:button_add_address')}
        onPress={onAdd}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { height: '55%', alignItems: 'center', justifyContent: 'flex-end', gap: 8, padding: 16 },
  button: { marginTop: 16 },
});

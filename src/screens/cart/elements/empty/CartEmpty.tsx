import { StyleSheet } from 'react-native';
import { EmptyState } from '@/components/core/engine/EmptyState';
import type { ElementProps } from '@/components/core/engine/registry';
import { Button } from '@/components/ui/Button';
import { useTranslation } from '@/i18n/translator';
import { navigateInApp, parseLink } from '@/routing/designLinks';

/** What the cart shows before anything is in it. */
export default function CartEmpty({ settings, elements }: ElementProps) {
  const { t } = useTranslation();
  const { value, redirect_to } = elements?.button?.settings ?? {};
  return (
    <EmptyState settings={settings} elements={elements}>
      {value ? (
        <Button
          fullWidth
          title={t(value)}
          style={styles.button}
          onPress={() => navigateInApp(parseLink(redirect_to) ?? { redirectPage: 'home' })}
        />
      ) : null}
    </EmptyState>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 16 } });

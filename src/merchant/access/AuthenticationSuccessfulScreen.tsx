import { useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { useParams } from '@/routing/useParams';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { colors } from '@/theme/palette';
import { authSuccessPicture } from '../icons';
import { markShop } from '../services/markShop';
import { useAdmin } from '../services/useAdmin';
import { openAdmin } from '../shell/openAdmin';

/** Greets a merchant who has just signed in, while the shop's admin tabs are made ready. */
export function AuthenticationSuccessfulScreen() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { shopifyDomain } = useParams('AuthenticationSuccessfulScreen');
  const { initialAdmin } = useAdmin();
  const { mutate: open, isError } = useMutation({
    mutationFn: async () => {
      const { previewList } = useShopPreviewStore.getState();
      const shop = previewList.find(({ shopDomain }) => shopDomain === shopifyDomain);
      const isSameShop = markShop();
      await initialAdmin({ shopify_domain: shopifyDomain, access_token: shop?.accessToken });
      openAdmin(undefined, isSameShop());
    },
  });
  useEffect(() => open(), [open]);

  return (
    <View style={[styles.screen, { paddingTop: top + 16 }]}>
      <SvgText xml={authSuccessPicture} width={125} height={125} style={styles.picture} />
      <Typography role="heading" fontSize={20} fontWeight={600} color={colors.gray1000}>
        {t('zudovod:login_success')}
      </Typography>
      {isError ? (
        <>
          <Typography accessibilityRole="alert" textAlign="center" color={colors.gray800}>
            {t('common:start_failed')}
          </Typography>
          <Button title={t('common:button_try_again')} onPress={() => open()} />
          <Button
            variant="plain"
            title={t('zudovod:demolist_pagename')}
            onPress={() => navigate('PreviewNavigator', { screen: 'PreviewScreen' })}
          />
        </>
      ) : (
        <>
          <Typography textAlign="center" color={colors.gray800}>
            {t('zudovod:login_success_description')}
          </Typography>
          <ActivityIndicator size={27} color={colors.gray600} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', gap: 16, paddingHorizontal: 24 },
  picture: { marginBottom: 4 },
});

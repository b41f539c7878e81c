import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { SafeAreaView } from '@/components/ui/SafeAreaView';
import { ScrollView } from '@/components/ui/ScrollView';
import { TextInput } from '@/components/ui/TextInput';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { isWithoutAnswer } from '@/services/clients/mobileApiClient';
import type { ShopNotOpened } from '@/services/shop/openShop';
import { useInitialApp } from '@/services/shop/useInitialApp';
import { handleClearData } from '@/services/shop/usePreviewApp';

const DEMO_SHOP = process.env.EXPO_PUBLIC_DEMO === '1' ? 'quenlo-demo.myshopify.com' : '';

/** People paste whole addresses, or write the shop's name alone. */
function domainOf(typed: string) {
  const [host = ''] = typed
    .trim()
    .toLowerCase()
    .replace(/^https?:\/\//, '')
    .split(/[/?#]/);
  return !host || host.includes('.') ? host : `${host}.myshopify.com`;
}

/** The preview app's first page: a merchant names the shop to look at. */
export function ChooseShop() {
  const { t } = useTranslation();
  const { initialApp, isLoadingShopInfo } = useInitialApp();
  const [typed, setTyped] = useState('');
  const [fault, setFault] = useState('');
  useFocusEffect(handleClearData);

  const open = async (shopifyDomain: string) => {
    setFault('');
    try {
      await initialApp({ shopifyDomain });
      navigate('SplashScreen');
    } catch (error) {
      const { answer } = error as ShopNotOpened;
      // All other reasons have a message of their own.
      if (answer && !isWithoutAnswer(answer))
        setFault(t('demoapp:shop_not_found', 'No shop with a Quenlo app answers at this address.'));
    }
  };

  const domain = domainOf(typed);
  return (
    <SafeAreaView style={styles.page}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <View style={styles.texts}>
            <Typography role="heading" fontSize={28} fontWeight={700}>
              Quenlo Preview
            </Typography>
            <Typography fontSize={16} lineHeight={22} colorVariant="secondary">
              {t('demoapp:choose_shop', 'See your shop as an app before you publish it.')}
            </Typography>
          </View>
          <TextInput
            label={t('demoapp:shop_domain', 'Shop domain')}
            placeholder="my-shop.myshopify.com"
            value={typed}
            onChangeText={setTyped}
            onSubmitEditing={() => domain && void open(domain)}
            errorMessage={fault}
            autoCapitalize="none"
            autoCorrect={false}
            inputMode="url"
            returnKeyType="go"
          />
          <Button
            fullWidth
            title={t('demoapp:button_open', 'Open')}
            disabled={!domain}
            isLoading={isLoadingShopInfo}
            onPress={() => void open(domain)}
          />
          {DEMO_SHOP ? (
            <Button
              fullWidth
              variant="outline"
              title="Demo shop"
              disabled={isLoadingShopInfo}
              onPress={() => void open(DEMO_SHOP)}
            />
          ) : null}
        </ScrollView>
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
  },
  texts: { gap: 8, marginBottom: 16 },
});

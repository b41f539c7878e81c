import { StyleSheet, View } from 'react-native';
import { ScrollViewScreenComponent } from '@/components/core/engine/ScrollViewScreenComponent';
import { EmailField } from '@/components/customer/EmailField';
import { Button } from '@/components/ui/Button';
import { Separator } from '@/components/ui/Separator';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useBackInStockForm } from './useBackInStockForm';
import { WhatsAppFields } from './WhatsAppFields';

const texts = {
  email: {
    title: 'integrations:restock_alert',
    subtitle: 'integrations:restock_alert_description',
    footer: 'integrations:data_protected',
  },
  whatsApp: {
    title: 'integrations:notify_me_stock_title',
    subtitle: 'integrations:notify_me_stock_subTitle',
    footer: 'integrations:notify_me_stock_no_spam',
  },
};

/** People leave an address here and hear when a sold-out product has come back. */
export function BackInStockScreen() {
  const { t } = useTranslation();
  const { form, sizes, isWhatsApp, title, isSending, send } = useBackInStockForm();
  const { control, formState } = form;
  const text = isWhatsApp ? texts.whatsApp : texts.email;
  return (
    <ScrollViewScreenComponent scrollViewKeyboard contentContainerStyle={styles.page}>
      <View style={styles.texts}>
        <Typography role="heading" fontSize={24} fontWeight={500}>
          {t(text.title)}
        </Typography>
        <Typography lineHeight={20} colorVariant="secondary">
          {t(text.subtitle)}
        </Typography>
      </View>
      <Separator />
      <Typography fontSize={16} fontWeight={500}>
        {title}
      </Typography>
      {isWhatsApp ? (
        <WhatsAppFields form={form} sizes={sizes} send={send} />
      ) : (
        <EmailField
          control={control}
          name="email"
          inputProps={{
            editable: !isSending,
            autoComplete: 'email',
            textContentType: 'emailAddress',
            returnKeyType: 'send',
            onSubmitEditing: send,
          }}
        />
      )}
      <Button
        fullWidth
        title={t('integrations:restock_alert_button')}
        isLoading={isSending}
        disabled={!isWhatsApp && !formState.isValid}
        onPress={send}
      />
      <Typography fontSize={12} textAlign="center" colorVariant="secondary">
        {t(text.footer)}
      </Typography>
    </ScrollViewScreenComponent>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  texts: { gap: 8 },
});

import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { ScrollViewScreenComponent } from '@/components/core/engine/ScrollViewScreenComponent';
import { EmailField } from '@/components/customer/EmailField';
import { AppTitle } from '@/components/ui/AppTitle';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { handleEmailRecover } from '@/services/customer/recoverPassword';
import { useOnce } from '@/utils/once';

/** Sends a shopper the link with which they choose a new password. */
export function ForgotPasswordScreen() {
  const { t } = useTranslation();
  const { control, formState, handleSubmit } = useForm({ defaultValues: { email: '' } });
  const email = useWatch({ control, name: 'email' });
  const { isSubmitting } = formState;
  const submit = useOnce(
    handleSubmit((typed) => handleEmailRecover({ email: typed.email.trim() })),
  );
  return (
    <ScrollViewScreenComponent scrollViewKeyboard contentContainerStyle={styles.content}>
      <View style={styles.texts}>
        <AppTitle />
        <Typography role="heading" fontSize={24} fontWeight={500} textAlign="center">
          {t('account:recover_password')}
        </Typography>
        <Typography lineHeight={20} textAlign="center">
          {t('account:recover_password_description')}
        </Typography>
      </View>
      <EmailField
        control={control}
        name="email"
        inputProps={{
          editable: !isSubmitting,
          returnKeyType: 'send',
          onSubmitEditing: () => void submit(),
        }}
      />
      <Button
        fullWidth
        title={t('account:button_send_recovery')}
        isLoading={isSubmitting}
        disabled={!email}
        onPress={() => void submit()}
      />
    </ScrollViewScreenComponent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16, paddingVertical: 40 },
  texts: { alignItems: 'center', gap: 20, marginBottom: 16 },
});

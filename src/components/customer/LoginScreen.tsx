import NiceModal from '@ebay/nice-modal-react';
import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { AppTitle } from '@/components/ui/AppTitle';
import { Button } from '@/components/ui/Button';
import { FormInput } from '@/components/ui/FormInput';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { MODAL_IDS } from '@/config/modalIds';
import { useTranslation } from '@/i18n/translator';
import { refuseLater } from '@/navigation/routing/later';
import { navigateNow } from '@/navigation/routing/navigate';
import { useCustomer } from '@/services/customer/useCustomer';
import { colors } from '@/theme/palette';
import { emailPattern } from '@/utils/emailPattern';
import { LinkText } from './LinkText';
import { signInProblem } from './signInProblem';

interface LoginScreenProps {
  onSuccess?: () => void;
  onRegister?: () => void;
}

const SHORTEST_PASSWORD = 5;

function openRecovery() {
  if (refuseLater('AccountScreen')) return;
  void NiceModal.hide(MODAL_IDS.ModalLogin);
  navigateNow('AccountScreen', { screen: 'ForgotPasswordScreen', initial: true });
}

/** Signs in with e-mail and password. What was typed stays until that has worked. */
export function LoginScreen({ onSuccess, onRegister }: LoginScreenProps) {
  const { t } = useTranslation();
  const { handleLogin, isLoadingCustomer } = useCustomer();
  const [problem, setProblem] = useState('');
  const { control, handleSubmit, formState, setFocus, setValue } = useForm({
    mode: 'onTouched',
    defaultValues: { email: '', password: '' },
  });

  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const logIn = async (credentials: { email: string; password: string }) => {
    setProblem('');
    try {
      await handleLogin(credentials);
      if (isOpen.current) onSuccess?.();
    } catch (error) {
      setProblem(signInProblem(error));
    }
  };
  const submit = () => {
    if (!isLoadingCustomer) void handleSubmit(logIn)();
  };

  const required = (key: string) => t('account:blank', { field_name: t(key) });
  return (
    // a form, so that password managers fill it in and offer to save it
    <View role="form" style={styles.page}>
      <View style={styles.sections}>
        <AppTitle numberOfLines={2} />
        <View style={styles.fields}>
          <FormInput
            control={control}
            name="email"
            rules={{
              required: required('account:email'),
              pattern: { value: emailPattern, message: t('account:email_wrong_format') },
            }}
            inputProps={{
              label: t('account:email'),
              placeholder: t('account:email_placeholder'),
              keyboardType: 'email-address',
              autoCapitalize: 'none',
              autoCorrect: false,
              autoComplete: 'username',
              textContentType: 'username',
              returnKeyType: 'next',
              blurOnSubmit: false,
              onSubmitEditing: () => setFocus('password'),
              // keyboards put a space behind the address that they suggest
              onChangeValue: (text) =>
                setValue('email', text.trim(), { shouldDirty: true, shouldValidate: true }),
            }}
          />
          <FormInput
            control={control}
            name="password"
            rules={{
              required: required('account:password'),
              minLength: { value: SHORTEST_PASSWORD, message: t('account:password_minimum') },
            }}
            inputProps={{
              label: t('account:password'),
              placeholder: t('account:password_placeholder'),
              secureTextEntry: true,
              autoCapitalize: 'none',
              autoCorrect: false,
              autoComplete: 'current-password',
              textContentType: 'password',
              returnKeyType: 'go',
              blurOnSubmit: false,
              onSubmitEditing: submit,
            }}
          />
          {problem ? (
            <Typography accessibilityRole="alert" lineHeight={20} color={colors.red700}>
              {problem}
            </Typography>
          ) : null}
          <LinkText
            title={t('account:question_forgot_password')}
            disabled={isLoadingCustomer}
            onPress={openRecovery}
            style={styles.atEnd}
          />
        </View>
        <Button
          fullWidth
          title={t('account:button_log_in')}
          isLoading={isLoadingCustomer}
          disabled={!formState.isValid}
          onPress={submit}
        />
      </View>
      <HStack style={styles.footer}>
        <Typography>{t('account:no_account')}</Typography>
        <LinkText title={t('account:link_register_now')} onPress={onRegister} />
      </HStack>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between', gap: 40 },
  sections: { alignItems: 'center', gap: 40 },
  fields: { width: '100%', gap: 16 },
  atEnd: { alignSelf: 'flex-end' },
  footer: { justifyContent: 'center', flexWrap: 'wrap', marginBottom: 40 },
});

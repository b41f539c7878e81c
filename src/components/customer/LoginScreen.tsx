import NiceModal from '@ebay/nice-modal-react';
import { Suspense, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { AppTitle } from '@/components/ui/AppTitle';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { MODAL_IDS } from '@/config/modalIds';
import { useTranslation } from '@/i18n/translator';
import { navigateNow } from '@/routing/navigate';
import { isToldWhy } from '@/services/customer/customerErrors';
import { handleLogin } from '@/services/customer/signIn';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import { lazyComponent } from '@/utils/lazyComponent';
import { useOnce } from '@/utils/once';
import { useIsOpen } from '@/utils/useIsOpen';
import { EmailField } from './EmailField';
import { FormFault } from './FormFault';
import { LinkText } from './LinkText';
import { PasswordField } from './PasswordField';

const HikoLogin = lazyComponent(() => import('@/components/integrations/social/HikoLogin'));

interface LoginScreenProps {
  /** What the form begins with. */
  email?: string;
  /** Says why the form shows. */
  hint?: string;
  onSuccess?: () => void;
  onRegister?: () => void;
}

function openRecovery() {
  void NiceModal.hide(MODAL_IDS.ModalLogin);
  navigateNow('AccountScreen', { screen: 'ForgotPasswordScreen', initial: true });
}

/** Signs in with e-mail and password. What was typed stays until that has worked. */
export function LoginScreen({ email = '', hint, onSuccess, onRegister }: LoginScreenProps) {
  const { t } = useTranslation();
  const isOpen = useIsOpen();
  const hasSocialLogin = useIntegrations().integrations?.some(
    ({ app_code, status }) => app_code === 'hiko' && status,
  );
  const [isUnanswered, setUnanswered] = useState(false);
  const { control, handleSubmit, formState, setFocus } = useForm({
    mode: 'onTouched',
    defaultValues: { email, password: '' },
  });
  // Its own sign-in alone: another change of the account may be waiting for just this one.
  const { isSubmitting } = formState;

  const logIn = async (typed: { email: string; password: string }) => {
    setUnanswered(false);
    try {
      await handleLogin({ ...typed, email: typed.email.trim() });
      if (isOpen.current) onSuccess?.();
    } catch (error) {
      setUnanswered(!isToldWhy(error));
    }
  };
  const submit = useOnce(handleSubmit(logIn));

  return (
    // a form, so that password managers fill it in and offer to save it
    <View role="form" style={styles.page}>
      <View style={styles.sections}>
        <AppTitle numberOfLines={2} />
        {hint ? (
          <Typography lineHeight={20} textAlign="center">
            {hint}
          </Typography>
        ) : null}
        <View style={styles.fields}>
          <EmailField
            control={control}
            name="email"
            inputProps={{ onSubmitEditing: () => setFocus('password') }}
          />
          <PasswordField
            control={control}
            name="password"
            inputProps={{ returnKeyType: 'go', onSubmitEditing: () => void submit() }}
          />
          {isUnanswered && <FormFault text={t('account:login_failed')} />}
          <LinkText
            title={t('account:question_forgot_password')}
            disabled={isSubmitting}
            onPress={openRecovery}
            style={styles.atEnd}
          />
        </View>
        <Button
          fullWidth
          title={t('account:button_log_in')}
          isLoading={isSubmitting}
          disabled={!formState.isValid}
          onPress={() => void submit()}
        />
        {hasSocialLogin && (
          <Suspense>
            <HikoLogin onSuccess={onSuccess} />
          </Suspense>
        )}
      </View>
      <HStack style={styles.footer}>
        <Typography>{t('account:no_account')}</Typography>
        <LinkText
          title={t('account:link_register_now')}
          disabled={isSubmitting}
          onPress={onRegister}
        />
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

import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { Suspense, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { useTranslation } from '@/i18n/translator';
import { checkIsInBottomBar } from '@/routing/bottomTabs';
import { openTab } from '@/routing/drawerScreens';
import { navigateNow } from '@/routing/navigate';
import type { RouteName } from '@/routing/routeParams';
import { routeEntry } from '@/routing/routes';
import { isNewAccountShop } from '@/services/customer/customerSession';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import { useShopInfoStore } from '@/stores/shopInfo';
import { useTheme } from '@/theme/theme';
import { lazyComponent } from '@/utils/lazyComponent';
import { LoginHeadlessScreen } from './LoginHeadlessScreen';
import { LoginScreen } from './LoginScreen';
import { RegisterScreen } from './RegisterScreen';

const BonifyRegister = lazyComponent(
  () => import('@/components/integrations/registration/BonifyRegister'),
);

interface ModalLoginProps {
  type: 'login' | 'register';
  /** The route to open after the sign-in. */
  redirectScreen?: RouteName;
  /** What that route is opened with. */
  redirectParams?: object;
  /** Stays where the shopper is after the sign-in. */
  isGoBack?: boolean;
  /** What the sign-in form begins with: whose session has run out, or who has an account now. */
  email?: string;
  /** The shopper's session has run out in the middle of something. */
  isAgain?: boolean;
  /** Told when the sheet has closed, whether somebody has signed in or not. */
  onEnd?: () => void;
}

function openAfterSignIn(screen: RouteName, params?: object) {
  const { within } = routeEntry(screen) ?? {};
  // a tab is opened by its name alone
  if (!params && checkIsInBottomBar(screen)) openTab(screen);
  else if (within) navigateNow(within, { screen, params } as never);
  else navigateNow(screen, params);
}

/** The one sheet in which shoppers sign in or make an account, whatever asked them to. */
export const ModalLogin = NiceModal.create((props: ModalLoginProps) => {
  const { type, redirectScreen, redirectParams, isGoBack = false, isAgain, email, onEnd } = props;
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { hide, show } = useModal();
  const isOnPage = useShopInfoStore((state) => isNewAccountShop(state.shopInfo));
  useEffect(() => () => onEnd?.(), [onEnd]);

  const hasOwnForm = useIntegrations().integrations?.some(
    ({ app_code, config_key }) => app_code === 'bonify' && config_key?.api_key,
  );
  const Register = hasOwnForm ? BonifyRegister : RegisterScreen;

  const close = () => void hide();
  const finish = () => {
    close();
    if (redirectScreen && !isGoBack) openAfterSignIn(redirectScreen, redirectParams);
  };
  const turnTo = (next: ModalLoginProps['type'], known?: string) =>
    void show({ ...props, type: next, email: known, isAgain: isAgain && !known });
  const ready = email && t('account:account_ready');

  return (
    <WrapperBottomSheet
      title={t(type === 'register' ? 'account:register' : 'account:login')}
      snapPoints={['93%']}
      enableDynamicSizing={false}
      enableContentPanningGesture={false}
      backgroundStyle={[styles.sheet, { backgroundColor: theme.background }]}
      containerStyle={isOnPage && styles.page}
    >
      {isOnPage ? (
        <LoginHeadlessScreen onSuccess={finish} />
      ) : type === 'register' ? (
        <Suspense>
          <Register onSuccess={close} onLogin={(known) => turnTo('login', known)} />
        </Suspense>
      ) : (
        <LoginScreen
          email={email}
          hint={isAgain ? t('account:login_again') : ready}
          onSuccess={finish}
          onRegister={() => turnTo('register')}
        />
      )}
    </WrapperBottomSheet>
  );
});

const styles = StyleSheet.create({
  sheet: { borderTopStartRadius: 20, borderTopEndRadius: 20 },
  page: { paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
});

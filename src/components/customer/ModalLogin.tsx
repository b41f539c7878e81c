import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { translator, useTranslation } from '@/i18n/translator';
import { checkIsInBottomBar } from '@/navigation/routing/bottomTabs';
import { openTab } from '@/navigation/routing/drawerScreens';
import { navigateNow } from '@/navigation/routing/navigate';
import { isNewAccountShop } from '@/services/customer/customerSession';
import { useShopInfoStore } from '@/stores/shopInfo';
import { toast } from '@/stores/toast';
import { useTheme } from '@/theme/theme';
import { LoginHeadlessScreen } from './LoginHeadlessScreen';
import { LoginScreen } from './LoginScreen';

export interface ModalLoginProps {
  type: 'login' | 'register' | 'recover';
  /** The route to open after the sign-in. */
  redirectScreen?: string;
  /** Stays where the shopper is after the sign-in. */
  isGoBack?: boolean;
}

const tellNotAvailable = () =>
  toast.show({ message: translator.t('navigation:not_available_yet', 'Not available yet') });

function openAfterSignIn(screen: string) {
  if (checkIsInBottomBar(screen)) openTab(screen);
  else navigateNow(screen);
}

/** The one sheet in which shoppers sign in, whatever asked them to. */
export const ModalLogin = NiceModal.create(
  ({ type, redirectScreen, isGoBack = false }: ModalLoginProps) => {
    const { t } = useTranslation();
    const { theme } = useTheme();
    const { hide, remove } = useModal();
    const isOnPage = useShopInfoStore((state) => isNewAccountShop(state.shopInfo));
    const isAvailable = isOnPage || type === 'login';

    useEffect(() => {
      if (isAvailable) return;
      tellNotAvailable();
      remove();
    }, [isAvailable, remove]);
    if (!isAvailable) return null;

    const finish = () => {
      void hide();
      if (redirectScreen && !isGoBack) openAfterSignIn(redirectScreen);
    };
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
        ) : (
          <LoginScreen onSuccess={finish} onRegister={tellNotAvailable} />
        )}
      </WrapperBottomSheet>
    );
  },
);

const styles = StyleSheet.create({
  sheet: { borderTopStartRadius: 20, borderTopEndRadius: 20 },
  page: { paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
});

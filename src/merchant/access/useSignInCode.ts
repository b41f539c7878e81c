import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useTranslation } from '@/i18n/translator';
import { alert } from '@/platform/alert';
import { readBarcodes } from '@/platform/camera';
import { pickPhotos } from '@/platform/photos';
import { navigateNow } from '@/routing/navigate';
import { useParams } from '@/routing/useParams';
import { useInitialApp } from '@/services/shop/useInitialApp';
import { ShopNotOpened } from '@/services/shop/openShop';
import { markShop } from '../services/markShop';
import { isUnanswered, useAuthenticate } from '../services/useAuthenticate';
import { useAdmin } from '../services/useAdmin';
import { openAdmin } from '../shell/openAdmin';
import { isTold } from './tellWhyNot';

const SCHEME = 'tolv://';

/** "tolv://…/shop domain/theme/one-time code" */
function readCode(text: string) {
  if (!text.startsWith(SCHEME)) throw new Error('No code of the web admin.');
  const [, shopifyDomain = '', themeId = '', otp = ''] = text.slice(SCHEME.length).split('/');
  return { shopifyDomain, themeId, otp };
}

const isLineLost = (error: unknown) =>
  isUnanswered(error) || (error instanceof ShopNotOpened && isUnanswered(error.answer));

/** Takes the web admin's code, and opens the shop that it is for. */
export function useSignInCode() {
  const { t } = useTranslation();
  const { screen } = useParams('CameraScreen');
  const { initialApp } = useInitialApp();
  const { initialAdmin } = useAdmin();
  const { validateOtp } = useAuthenticate();
  const [isWorking, setWorking] = useState(false);
  const hasCode = useRef(false); // the camera tells faster than the screen is drawn

  const rest = useCallback(() => {
    hasCode.current = false;
    setWorking(false);
  }, []);
  // Who leaves the camera while a code is being looked up stays where they went.
  const visit = useRef(new AbortController());
  useFocusEffect(
    useCallback(() => {
      const here = new AbortController();
      visit.current = here;
      rest();
      return () => here.abort();
    }, [rest]),
  );

  const preview = async (
    { shopifyDomain, themeId, otp }: ReturnType<typeof readCode>,
    signal: AbortSignal,
  ) => {
    // A shop can be looked at with an old code too.
    const [shop] = await Promise.allSettled([
      initialApp({ shopifyDomain, themeId }, signal),
      validateOtp({ shopify_domain: shopifyDomain, otp }),
    ]);
    if (shop.status === 'rejected') throw shop.reason;
    if (!signal.aborted) navigateNow('SplashScreen');
  };
  const enter = async (
    { shopifyDomain, otp }: ReturnType<typeof readCode>,
    signal: AbortSignal,
  ) => {
    const merchant = { shopify_domain: shopifyDomain, otp };
    const access_token = await validateOtp(merchant);
    if (signal.aborted) return;
    const isSameShop = markShop();
    await initialAdmin({ shopify_domain: shopifyDomain, access_token });
    if (!signal.aborted) openAdmin(screen, isSameShop());
  };

  const explain = (error: unknown) => {
    if (isTold(error) && !isLineLost(error)) return rest();
    const [title, message] = isLineLost(error)
      ? [t('common:no_internet_title'), t('common:no_internet_message')]
      : [t('zudovod:button_error_title'), t('zudovod:button_error_description')];
    const buttons = [{ text: t('zudovod:button_error_button'), onPress: rest }];
    return alert(title, message, buttons, { cancelable: false, userInterfaceStyle: 'dark' });
  };

  const work = async (find: () => Promise<string> | string) => {
    if (hasCode.current) return;
    hasCode.current = true;
    setWorking(true);
    const { signal } = visit.current;
    try {
      const code = readCode(await find());
      await (screen ? enter(code, signal) : preview(code, signal));
    } catch (error) {
      if (!signal.aborted) explain(error);
    }
  };

  return {
    isWorking,
    /** What the camera sees; codes of others are none of its business. */
    takeCode: (text: string) => void (text.startsWith(SCHEME) && work(() => text)),
    pickPicture: async () => {
      const [photo] = await pickPhotos(1).catch(() => []);
      if (photo) await work(async () => (await readBarcodes(photo.path, 'qr'))[0] ?? '');
    },
  };
}

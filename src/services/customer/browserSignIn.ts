import { translator } from '@/i18n/translator';
import { refusesApps } from '@/platform/refusesApps';
import { toast } from '@/stores/toast';
import { once } from '@/utils/once';
import { pause } from '@/utils/pause';

/** Milliseconds that the words stay on the screen: another press adds no others. */
const SHOWN = 3000;

const explain = once(async () => {
  toast.show({
    message: translator.t('account:toast_browser_sign_in'),
    variant: 'warning',
    duration: SHOWN,
  });
  await pause(SHOWN);
});

/** Whether the shop's sign-in page asks for another company's that would turn the shopper away; then they hear what works. */
export function isBrowserSignIn({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) {
  const isRefused = isTopFrame !== false && refusesApps(url);
  if (isRefused) void explain();
  return isRefused;
}

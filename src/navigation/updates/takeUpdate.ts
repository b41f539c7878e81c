import { translator } from '@/i18n/translator';
import { errorService } from '@/platform/errorService';
import type { DownloadedPackage, UpdatePackage } from '@/platform/updates';
import { toast } from '@/stores/toast';
import { installUpdate } from './codePushConfig';
import { useCodePushStore } from './codePushStore';

const { setState } = useCodePushStore;

const textOf = (failure: unknown) =>
  JSON.stringify(
    failure instanceof Error ? { name: failure.name, message: failure.message } : failure,
  );

/**
 * Downloads an update, which runs from the next return to the app on. Nothing comes back when that fails:
 * the store then holds the reason, and the package for another try.
 */
export async function takeUpdate(update: UpdatePackage, tellPercent: (percent: number) => void) {
  setState({ codePushError: '', failedPackage: null });
  try {
    const downloaded = await update.download((received, total) =>
      tellPercent(total > 0 ? (received / total) * 100 : 0),
    );
    await installUpdate(downloaded, 'on return');
    return downloaded;
  } catch (failure) {
    const message = textOf(failure);
    errorService.report({
      error: new Error('CodePush Error'),
      contexts: { 'Error Data': { message } },
    });
    setState({ codePushError: message, failedPackage: update });
    return undefined;
  }
}

/** Starts the app again with an update, or tells people how they can. */
export const runUpdate = (update: DownloadedPackage) =>
  installUpdate(update, 'now').catch(() => {
    const hint = 'Please close the app and open it again to update it.';
    toast.show({ variant: 'danger', message: translator.t('notifications:restart_failed', hint) });
  });

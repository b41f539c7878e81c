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

/** Seconds without progress after which a download counts as failed. */
const PATIENCE = 30;

/** Fails when a download stands still; the client itself would wait for good. */
function downloadWhileItMoves(update: UpdatePackage, tellPercent: (percent: number) => void) {
  return new Promise<DownloadedPackage>((resolve, reject) => {
    let idle = 0;
    // Counted in ticks: a phone that sleeps stops the download and the count alike.
    const clock = setInterval(() => {
      idle += 1;
      if (idle < PATIENCE) return;
      clearInterval(clock);
      reject(new Error('The download stands still'));
    }, 1000);
    let last = 0;
    const follow = (received: number, total: number) => {
      if (idle >= PATIENCE || received <= last) return;
      [idle, last] = [0, received];
      tellPercent(total > 0 ? (received / total) * 100 : 0);
    };
    update
      .download(follow)
      .finally(() => clearInterval(clock))
      .then(resolve, reject);
  });
}

/**
 * Downloads an update, which runs from the next return to the app on. Nothing comes back when that fails:
 * the store then holds the reason, and the package for another try.
 */
export async function takeUpdate(update: UpdatePackage, tellPercent: (percent: number) => void) {
  setState({ codePushError: '', failedPackage: null });
  try {
    const downloaded = await downloadWhileItMoves(update, tellPercent);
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
    toast.show({ variant: 'danger', message: translator.t('notifications:restart_failed') });
  });

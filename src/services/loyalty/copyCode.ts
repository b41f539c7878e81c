import { translator } from '@/i18n/translator';
import { clipboard } from '@/platform/clipboard';
import { toast } from '@/stores/toast';

/** Puts a code or a link on the clipboard and says so. */
export async function copyCode(text?: string) {
  if (!text) return;
  const isCopied = await clipboard.copy(text);
  toast.show(
    isCopied
      ? { message: translator.t('integrations:copied'), variant: 'success' }
      : {
          message: translator.t('integrations:copy_failed'),
          variant: 'danger',
        },
  );
}

import NiceModal, { type NiceModalHocProps } from '@ebay/nice-modal-react';
import { Suspense, use, type ComponentType } from 'react';
import { translator } from '@/i18n/translator';
import { toast } from '@/stores/toast';

// oxlint-disable-next-line typescript/no-explicit-any -- each modal has arguments of its own
type Modal = ComponentType<any>;

/** A managed modal whose code is fetched when it first opens. Without a connection it can be opened again. */
export function lazyModal(fetchCode: () => Promise<Modal>) {
  let code: Promise<Modal | undefined> | undefined;
  const load = (id: string) =>
    (code ??= fetchCode().catch(() => {
      code = undefined;
      NiceModal.remove(id);
      const message = translator.t('common:no_connection_hint');
      toast.show({ variant: 'danger', message });
      return undefined;
    }));
  const Loaded = (props: NiceModalHocProps) => {
    const Code = use(load(props.id));
    return Code && <Code {...props} />;
  };
  return (props: NiceModalHocProps) => (
    <Suspense>
      <Loaded {...props} />
    </Suspense>
  );
}

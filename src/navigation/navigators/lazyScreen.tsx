import { use, type ComponentType } from 'react';

export type LazyScreen = ComponentType & {
  /** Fetches the code ahead of time. */
  preload?: () => void;
};

const failed = new Set<() => void>();

/** Lets screens whose code could not be fetched ask for it again. */
export function retryScreens() {
  failed.forEach((forget) => forget());
  failed.clear();
}

/** A screen whose code is fetched when it is first shown. Code that is there already is drawn at once. */
export function lazyScreen(fetchCode: () => Promise<ComponentType>): LazyScreen {
  let Code: ComponentType | undefined;
  let coming: Promise<void> | undefined;
  const fetch = async () => {
    Code = await fetchCode();
  };
  function load() {
    if (coming) return coming;
    coming = fetch();
    coming.catch(() =>
      failed.add(() => {
        coming = undefined;
      }),
    );
    return coming;
  }
  const Screen: LazyScreen = () => {
    if (!Code) use(load());
    return Code && <Code />;
  };
  Screen.preload = () => void fetch().catch(() => undefined);
  return Screen;
}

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

/** A screen whose code is fetched when it is first shown. */
export function lazyScreen(fetchCode: () => Promise<ComponentType>): LazyScreen {
  let code: Promise<ComponentType> | undefined;
  function load() {
    if (code) return code;
    code = fetchCode();
    code.catch(() =>
      failed.add(() => {
        code = undefined;
      }),
    );
    return code;
  }
  const Screen: LazyScreen = () => {
    const Code = use(load());
    return <Code />;
  };
  Screen.preload = () => void fetchCode().catch(() => undefined);
  return Screen;
}

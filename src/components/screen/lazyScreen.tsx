import { lazy, useState, type ComponentType } from 'react';

export type LazyScreen = ComponentType & {
  /** Fetches the code ahead of time. */
  preload?: () => void;
};

/** What is drawn for a route. */
export interface ScreenEntry {
  Screen: LazyScreen;
  /** A header of the screen's own in place of the usual one. */
  Header?: ComponentType;
}

/** Screens whose code could not be fetched. */
const failed = new Set<{ error: unknown; fetch: () => Promise<unknown>; forget: () => void }>();

/** Whether a screen fails for its code alone. */
export const isCodeMissing = (error?: Error) =>
  [...failed].some((screen) => screen.error === error);

/** Lets screens whose code could not be fetched ask for it again. */
export function retryScreens() {
  failed.forEach(({ forget }) => forget());
  failed.clear();
}

/** Fetches what did not arrive, while the screens still say so. Nothing when all code is there. */
export const refetchScreens = () =>
  failed.size > 0 ? Promise.all([...failed].map(({ fetch }) => fetch())) : undefined;

type ScreensOf<Module> = {
  [Name in keyof Module]: Module[Name] extends ComponentType ? Name : never;
}[keyof Module];

/**
 * A screen whose code is fetched when it is first shown. Code that is there already is drawn at once. `name` finds it
 * among what its file exports; without one `fetchCode` gives the screen itself.
 */
export function lazyScreen(fetchCode: () => Promise<ComponentType>): LazyScreen;
export function lazyScreen<Module>(
  fetchCode: () => Promise<Module>,
  name: ScreensOf<Module>,
): LazyScreen;
export function lazyScreen<Module>(
  fetchCode: () => Promise<Module>,
  name?: keyof Module,
): LazyScreen {
  let Code: ComponentType | undefined;
  const fetch = async () => {
    const fetched = await fetchCode();
    Code = (name ? fetched[name] : fetched) as ComponentType;
    return { default: Code };
  };
  const begin = () =>
    lazy(() => {
      const coming = fetch();
      const forget = () => {
        Late = begin();
      };
      coming.catch((error: unknown) => failed.add({ error, fetch, forget }));
      return coming;
    });
  let Late = begin();
  const Screen: LazyScreen = () => {
    const [Drawn] = useState(() => Code ?? Late); // to the end: another one would begin the screen anew
    return <Drawn />;
  };
  Screen.preload = () => void fetch().catch(() => undefined);
  return Screen;
}

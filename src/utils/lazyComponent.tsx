import { lazy, useState, type ComponentType } from 'react';
import { pause } from './pause';

/** Milliseconds until code that did not arrive is asked for again. */
const PAUSE = 3000;

/**
 * A component whose code is fetched when it is first drawn or asked for with `load`. Unlike React's
 * `lazy` it draws at once when its code is there already, and outlasts a broken connection: what is
 * drawn meanwhile waits for its code, `load` fails and may be called again.
 */
export function lazyComponent<Props extends object>(
  fetchCode: () => Promise<{ default: ComponentType<Props> }>,
) {
  let Code: ComponentType<Props> | undefined;
  let coming: Promise<ComponentType<Props>> | undefined;

  async function fetch() {
    try {
      Code = (await fetchCode()).default;
      return Code;
    } catch (error) {
      coming = undefined;
      throw error;
    }
  }
  const load = () => (coming ??= fetch());

  async function waitForCode(): Promise<{ default: ComponentType<Props> }> {
    try {
      return { default: await load() };
    } catch {
      await pause(PAUSE);
      return waitForCode();
    }
  }
  const Late = lazy(waitForCode);

  function LazyComponent(props: Props) {
    // for as long as it stands: another one in its place would begin anew
    const [Drawn] = useState(() => Code ?? (Late as ComponentType<Props>));
    return <Drawn {...props} />;
  }
  LazyComponent.isLoaded = () => Code !== undefined;
  LazyComponent.load = load;
  return LazyComponent;
}

import { use } from 'react';
import type { ElementProps, Renderer } from './registry';

/**
 * A renderer whose code is fetched when a design first needs it. Unlike React's `lazy` it draws at
 * once when its code is there already, and `load` tries again after a lost connection.
 */
export function lazyElement(fetchCode: () => Promise<{ default: Renderer }>): Renderer {
  let Code: Renderer | undefined;
  let coming: Promise<void> | undefined;
  let hasFailed = false;

  async function fetch() {
    try {
      Code = (await fetchCode()).default;
    } catch (error) {
      hasFailed = true;
      throw error;
    }
  }

  function LazyElement(props: ElementProps) {
    if (!Code) use((coming ??= fetch()));
    return Code && <Code {...props} />;
  }
  LazyElement.isLoaded = () => Code !== undefined;
  LazyElement.load = () => {
    if (hasFailed) coming = undefined;
    hasFailed = false;
    return (coming ??= fetch());
  };
  return LazyElement;
}

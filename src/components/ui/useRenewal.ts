import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';

/** Milliseconds that a page has to last after it was opened again, or else it ends its process itself. */
const LASTING = 60_000;

const isActive = () => AppState.currentState === 'active';

/**
 * Phones end the process of a web page when they need room, and its view stays white for good. Another view takes its
 * place when somebody looks at the app. A page that ends this one too is "lost", until somebody asks for it.
 */
export function useRenewal(prepare?: () => Promise<unknown>) {
  const [state, setState] = useState<'open' | 'ended' | 'lost'>('open');
  const renewedAt = useRef(0);
  const begin = useEffectEvent(async () => prepare?.());

  useEffect(() => {
    if (state !== 'ended') return undefined;
    let isOver = false;
    const open = async () => {
      following.remove();
      await begin().catch(() => undefined);
      if (isOver) return;
      renewedAt.current = Date.now();
      setState('open');
    };
    const following = AppState.addEventListener('change', () => void (isActive() && open()));
    if (isActive()) void open();
    return () => {
      isOver = true;
      following.remove();
    };
  }, [state]);

  const end = () => {
    const isAtFault = isActive() && Date.now() - renewedAt.current < LASTING;
    setState(isAtFault ? 'lost' : 'ended');
  };
  return { state, end, renew: () => setState('ended') };
}

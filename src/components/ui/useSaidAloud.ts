import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { sayAloud } from '@/platform/sayAloud';

/**
 * Says a text to who listens to the screen, when it comes and when it changes. One that `isLive`, such as the month
 * over a calendar, is said only when it changes, and the newest alone. Screens behind the one in front are silent.
 */
export function useSaidAloud(text: string, isLive = false) {
  const navigation = use(NavigationContext);
  const last = useRef(isLive ? text : '');
  useEffect(() => {
    const isNew = text !== '' && text !== last.current;
    last.current = text;
    if (isNew && navigation?.isFocused() !== false) sayAloud(text, isLive ? 'now' : 'after');
  }, [text, isLive, navigation]);
}

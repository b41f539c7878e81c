import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/**
 * Takes the screen around away, and no other: neither the one below when somebody has left already, nor
 * one that has opened above it. Tells whether it was there.
 */
export function useLeave() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const state = navigation.getState();
    const isOpen = state?.routes.some((route) => route.key === key) ?? false;
    if (isOpen) navigation.dispatch({ ...StackActions.pop(), source: key, target: state?.key });
    return isOpen;
  };
}

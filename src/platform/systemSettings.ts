import { Linking } from 'react-native';

/** Opens the phone's settings for this app. Browsers have no such page to open. */
export const openSystemSettings: (() => void) | undefined = () =>
  void Linking.openSettings().catch(() => {});

import { Platform } from 'react-native';

/**
 * Asks iPhone owners, once, whether advertisers may follow them across apps. Other phones have no such question, and
 * count as not allowed.
 */
export async function askTrackingPermission(): Promise<boolean> {
  if (Platform.OS !== 'ios') return false;
  const { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } =
    await import('expo-tracking-transparency');
  const now = await getTrackingPermissionsAsync();
  return (now.status === 'undetermined' ? await requestTrackingPermissionsAsync() : now).granted;
}

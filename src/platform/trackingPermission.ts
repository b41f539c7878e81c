import { Platform } from 'react-native';

/**
 * Asks iPhone owners, once, whether advertisers may follow them across apps. Other phones have no such question, and
 * no answer.
 */
export async function askTrackingPermission(): Promise<boolean | undefined> {
  if (Platform.OS !== 'ios') return undefined;
  const { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } =
    await import('expo-tracking-transparency');
  const now = await getTrackingPermissionsAsync();
  return (now.status === 'undetermined' ? await requestTrackingPermissionsAsync() : now).granted;
}

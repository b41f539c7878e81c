import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';

/** Tells this device from others; it stays the same while the app is installed. */
export const getDeviceId = async (): Promise<string> =>
  Platform.OS === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId();

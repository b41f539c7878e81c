import { Linking } from 'react-native';
import { addressKind, webAddress } from '@/utils/addressKind';

/**
 * Hands an address to the system, which opens the browser, the mail or another app. False when none of
 * them takes it. An address that runs code or reads files goes nowhere.
 */
export async function openAddress(address: string): Promise<boolean> {
  const url = addressKind(address) === 'system' ? address.trim() : webAddress(address);
  if (!url) return false;
  return Linking.openURL(url).then(
    () => true,
    () => false,
  );
}

import { Platform } from 'react-native';

const GOOGLE = /^https?:\/\/accounts\.google\.com(?![\w.-])/i;
const FACEBOOK = /^https?:\/\/([\w-]+\.)*facebook\.com\/([\w.-]+\/)*dialog\/oauth(?![\w-])/i;

/** Whether an address is another company's sign-in page that lets nobody in within an app on this phone. */
export const refusesApps = (address: string) =>
  GOOGLE.test(address) || (Platform.OS === 'android' && FACEBOOK.test(address));

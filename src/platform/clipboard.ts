import { setStringAsync } from 'expo-clipboard';

export const clipboard = {
  /** Whether the text has been copied. */
  copy: (text: string): Promise<boolean> =>
    setStringAsync(text).then(
      () => true,
      () => false,
    ),
};

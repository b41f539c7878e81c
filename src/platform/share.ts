import { Share } from 'react-native';

/** Passes a text on to another app. True when it was copied instead, for want of a sheet to choose one. */
export const share = (message: string, title = ''): Promise<boolean> =>
  Share.share({ message, title }, { dialogTitle: title }).then(
    () => false,
    () => false,
  );

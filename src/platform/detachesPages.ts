import { Platform } from 'react-native';

/**
 * Whether a page that was left rests outside the window, as those of the tabs do. On iPhones it has to: they take apart
 * what isn't displayed, and a web page in it would begin anew on the way back (facebook/react-native#56656). Androids
 * keep it, and each further container of screens can end the app there (software-mansion/react-native-screens#2318).
 */
export const detachesPages = Platform.OS !== 'android';

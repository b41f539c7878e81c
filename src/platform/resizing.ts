import { Platform } from 'react-native';
import { LinearTransition } from 'react-native-reanimated';

/** Lets a view grow and shrink smoothly; browsers would stretch what stands in it. */
export const resizing = Platform.select({ web: undefined, default: LinearTransition });

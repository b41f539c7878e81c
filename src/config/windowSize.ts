import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The window as it was when the app started; a rotation or resize does not change it. */
export const SCREEN_WIDTH = width;
export const SCREEN_HEIGHT = height;

import { Camera } from 'expo-camera';

export type CameraPermission = 'granted' | 'denied' | 'undetermined';

export const askForCamera = async (): Promise<CameraPermission> =>
  (await Camera.requestCameraPermissionsAsync()).status;

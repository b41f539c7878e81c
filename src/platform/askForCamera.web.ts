import type { askForCamera as phone } from './askForCamera';

/** Asked here, since Expo's package takes it for a refusal when a computer has no camera. */
export const askForCamera: typeof phone = async () => {
  try {
    const picture = await navigator.mediaDevices.getUserMedia({ video: true });
    picture.getTracks().forEach((track) => track.stop());
    return 'granted';
  } catch (error) {
    const { name, message } = error as Error;
    const isRefused = name === 'NotAllowedError' && message !== 'Permission dismissed';
    return isRefused ? 'denied' : 'undetermined';
  }
};

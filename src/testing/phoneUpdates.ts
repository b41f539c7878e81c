import axios from 'axios';
import { NativeModules } from 'react-native';

const RESTART = 1;

/** The phone's half of the update client; the other half and the update server are real. */
export const phoneUpdates = {
  codePushInstallModeImmediate: 0,
  codePushInstallModeOnNextRestart: RESTART,
  codePushInstallModeOnNextResume: 2,
  getConfiguration: async () => ({ appVersion: '1.0.0', serverUrl: 'https://nowhere.test' }),
  getUpdateMetadata: async (): Promise<object | null> => null,
  isFailedUpdate: async () => false,
  isFirstRun: async () => true,
  notifyApplicationReady: async () => {},
  getNewStatusReport: async () => null,
  downloadUpdate: jest.fn(async (update: object): Promise<object> => ({
    ...update,
    bundlePath: 'CodePush/main.jsbundle',
  })),
  installUpdate: jest.fn(async () => {}),
  restartApp: jest.fn(),
  clearPendingRestart: () => {},
  clearUpdates: jest.fn(),
  addListener: () => {},
  removeListeners: () => {},
};
export const waitsForRestart = () =>
  expect(phoneUpdates.installUpdate).toHaveBeenLastCalledWith(expect.anything(), RESTART, 0);

NativeModules.CodePush = phoneUpdates;

// React Native's own fetch needs a phone.
globalThis.fetch = (async (url: string, { method, body }: RequestInit) => {
  const plain = { transformResponse: (text: string) => text, validateStatus: () => true };
  const { status, data } = await axios.request({ url, method, data: body, ...plain });
  return { status, text: async () => data };
}) as never;

import { NativeModules } from 'react-native';
import { toDemo } from './demo';

type CodePush = typeof import('@code-push-next/react-native-code-push').default;

export interface DownloadedPackage {
  label: string;
  hash: string;
  /** "now" starts the app again. */
  install(when: 'now' | 'on return'): Promise<void>;
}

export interface UpdatePackage {
  label: string;
  /** Names the package by what is in it. */
  hash: string;
  isMandatory: boolean;
  /** It went back to the one before, because this one did not start. */
  hasFailed: boolean;
  download(tell: (receivedBytes: number, totalBytes: number) => void): Promise<DownloadedPackage>;
}

/** The update client. Without an update key of its own, a build holds none. */
const client = (): CodePush | undefined =>
  NativeModules.CodePush && require('@code-push-next/react-native-code-push');

/** New versions of the app's script that arrive between two releases in the stores. */
export const updates = {
  /** The newest package for this build, unless it runs or waits already. */
  async check(deploymentKey?: string): Promise<UpdatePackage | null> {
    const phone = client();
    const found = await phone?.checkForUpdate(deploymentKey);
    if (!phone || !found) return null;
    const { label, packageHash: hash, isMandatory, failedInstall: hasFailed } = found;
    const { IMMEDIATE, ON_NEXT_RESUME } = phone.InstallMode;
    return {
      label,
      hash,
      isMandatory,
      hasFailed,
      async download(tell) {
        const downloaded = await found.download(({ receivedBytes, totalBytes }) =>
          tell(receivedBytes, totalBytes),
        );
        return {
          label,
          hash,
          install: (when) => downloaded.install(when === 'now' ? IMMEDIATE : ON_NEXT_RESUME),
        };
      },
    };
  },
  /** The label of the package that runs; none while it is the one from the store. */
  running: async () => (await client()?.getUpdateMetadata())?.label,
  async setServer(url: string): Promise<void> {
    // The client has no call for it, but reads this one record at every check.
    const phone = client() as { getConfiguration?(): Promise<{ serverUrl: string }> } | undefined;
    const settings = await phone?.getConfiguration?.();
    if (settings) settings.serverUrl = toDemo(url);
  },
  /** Without this call the package counts as broken, and the next start runs the one before. */
  confirmStart: () => void client()?.notifyAppReady(),
  /** The next start runs the script that came from the store. */
  clear: () => client()?.clearUpdates(),
};

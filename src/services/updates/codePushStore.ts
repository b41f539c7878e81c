import type { DownloadedPackage, UpdatePackage } from '@/platform/updates';
import { createStore } from '@/stores/createStore';

interface CodePushState {
  /** The update that people were asked about. */
  versionUpdate: UpdatePackage | null;
  /** The package that runs, or the one that people have just taken. */
  localPackage: { label: string } | null;
  /** Whole percent of a download that nobody was asked about. */
  downloadProgress: number | null;
  /** What came of it: it waits for the next return to the app. */
  availablePackage: DownloadedPackage | null;
  /** Why the last download failed; empty from the next one on. */
  codePushError: string;
  /** What was to be downloaded then. */
  failedPackage: UpdatePackage | null;
}

/** How far the app is with keeping itself up to date. */
export const useCodePushStore = createStore<CodePushState>(() => ({
  versionUpdate: null,
  localPackage: null,
  downloadProgress: null,
  availablePackage: null,
  codePushError: '',
  failedPackage: null,
}));

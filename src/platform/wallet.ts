import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';

/** Of `modules/wallet`, which only an iPhone's build holds. */
interface WalletManager {
  isWalletAvailable(): Promise<{ available: boolean }>;
  checkPassExistsFromURL(url: string): Promise<{ exists: boolean }>;
  addPassFromURL(url: string): Promise<{ success: boolean; passAdded: boolean }>;
}

const manager =
  Platform.OS === 'ios' ? requireOptionalNativeModule<WalletManager>('WalletManager') : null;

const isCancelled = (error: unknown) =>
  Boolean((error as { cancelled?: unknown } | undefined)?.cancelled);

/** The phone's wallet. */
export const wallet = {
  /** An iPad has none. */
  isAvailable: async () => {
    const answer = await manager?.isWalletAvailable().catch(() => undefined);
    return answer?.available ?? false;
  },
  /** Whether it holds the pass at an address; rejects when that can't be read, or no longer. */
  hasPass: async (url: string) => {
    const answer = await manager?.checkPassExistsFromURL(url);
    return answer?.exists ?? false;
  },
  /** Asks the shopper to add a pass. False when they would not; rejects when the pass is no good. */
  addPass: async (url: string) => {
    try {
      const answer = await manager?.addPassFromURL(url);
      return Boolean(answer?.success && answer.passAdded);
    } catch (error) {
      if (isCancelled(error)) return false;
      throw error;
    }
  },
};

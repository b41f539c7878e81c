import { createPersistStore } from './createStore';

interface WalletPass {
  rewardId: string;
  passUrl: string;
  createdAt: number;
  expiresAt?: number;
}

interface AppleWalletState {
  passes: Record<string, WalletPass>;
  setPass(rewardId: string, passUrl: string, expiresAt?: number): void;
  getPass(rewardId: string): WalletPass | undefined;
  removePass(rewardId: string): void;
  clearExpiredPasses(): void;
  clearAllPasses(): void;
}

const isExpired = ({ expiresAt }: WalletPass) => expiresAt !== undefined && expiresAt < Date.now();

export const useAppleWalletStore = createPersistStore<AppleWalletState>(
  'appleWallet',
  (set, get) => ({
    passes: {},
    setPass: (rewardId, passUrl, expiresAt) =>
      set(({ passes }) => {
        passes[rewardId] = { rewardId, passUrl, createdAt: Date.now(), expiresAt };
      }),
    getPass: (rewardId) => {
      const pass = get().passes[rewardId];
      if (!pass || !isExpired(pass)) return pass;
      get().removePass(rewardId);
      return undefined;
    },
    removePass: (rewardId) =>
      set(({ passes }) => {
        delete passes[rewardId];
      }),
    clearExpiredPasses: () =>
      set(({ passes }) => ({
        passes: Object.fromEntries(Object.entries(passes).filter(([, pass]) => !isExpired(pass))),
      })),
    clearAllPasses: () => set({ passes: {} }),
  }),
);

import type { Branding } from './branding';
import { createStore } from './createStore';

export interface AdminBrandingState {
  /** The merchant's unsaved branding. */
  brandingDraft: Branding;
  setBrandingDraft(partial: Branding): void;
  clearBrandingDraft(): void;
}

export const useAdminBrandingStore = createStore<AdminBrandingState>((set) => ({
  brandingDraft: {},
  setBrandingDraft: (partial) =>
    set(({ brandingDraft }) => ({ brandingDraft: { ...brandingDraft, ...partial } as Branding })),
  clearBrandingDraft: () => set({ brandingDraft: {} }),
}));

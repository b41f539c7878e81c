import { branding } from './branding';
import { navigations } from './navigation';
import { published } from './parts';
import { frontScreen } from './screens/front';

/** How the merchant designed the shop's app. Texts stand in both languages. */
export const design = { branding, navigations, screens: [frontScreen].map(published) };

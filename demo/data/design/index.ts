/*
 * Puts the design of the first shop together from its branding, navigation and screens, giving the
 * blocks of every screen their ids on the way out.
 */
import { branding } from './branding';
import { navigations } from './navigation';
import { published } from './parts';
import { accountScreens } from './screens/account';
import { cartScreens } from './screens/cart';
import { catalogueScreens } from './screens/catalogue';
import { front } from './screens/ids';
import { longScreen } from './screens/long';
import { makersScreen } from './screens/makers';
import { productScreen } from './screens/product';
import { seasonScreen } from './screens/season';
import { showroomScreen } from './screens/showroom';
import { welcomeScreen } from './screens/welcome';

/**
 * Leaves one home as the default. The false has to be written out, since `published` makes any
 * screen without the flag a default.
 */
const homes = [welcomeScreen, makersScreen, seasonScreen, showroomScreen, longScreen].map(
  (screen) => ({ ...screen, default: screen.id === front }),
);

const screens = [...homes, productScreen, ...catalogueScreens, ...cartScreens, ...accountScreens];

/** How the merchant designed the shop's app. Texts stand in both languages. */
export const design = { branding, navigations, screens: screens.map(published) };

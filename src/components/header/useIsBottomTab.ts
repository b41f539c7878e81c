import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';

/** The height of the tab bar around this component; 0 outside the tabs. */
export const useIsBottomTab = () => use(BottomTabBarHeightContext) ?? 0;

import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { Icon, type IconProps } from '@/components/ui/Icon';
import { TouchableOpacity, type TouchableOpacityProps } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { goBack } from '@/routing/navigate';
import { navigationRef } from '@/routing/navigationRef';
import { useTheme } from '@/theme/theme';
import { testProperties } from '@/utils/testProperties';
import { DrawerButton } from './DrawerButton';
import { useIsBottomTab } from './useIsBottomTab';

interface HeaderBackButtonProps extends TouchableOpacityProps {
  canGoBack?: boolean;
  icon?: IconProps;
  color?: string;
  /** Runs to its end before the screen closes. */
  onGoBack?: () => void | Promise<void>;
  /** Shows the button also where there is nothing to go back to. */
  alwayShow?: boolean;
}

/** Whether there is a way back. What was drawn behind another page looks again when it comes to the front. */
function useHasWayBack() {
  const navigation = use(NavigationContext);
  const [, setVisits] = useState(0);
  useEffect(
    () => navigation?.addListener('focus', () => setVisits((visits) => visits + 1)),
    [navigation],
  );
  return navigation?.canGoBack() ?? (navigationRef.isReady() && navigationRef.canGoBack());
}

/** Goes back; at the root of a tab it gives its place to the menu button. */
export function HeaderBackButton({
  canGoBack = false,
  icon,
  color,
  onGoBack,
  alwayShow = false,
  ...props
}: HeaderBackButtonProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const isInTabs = useIsBottomTab() > 0;
  const hasWayBack = useHasWayBack();
  if (!canGoBack && !alwayShow && !hasWayBack) return isInTabs ? <DrawerButton /> : null;

  const press = async () => {
    await onGoBack?.();
    goBack();
  };
  return (
    <TouchableOpacity
      {...testProperties('back-button')}
      accessibilityLabel={t('zudovod:button_back')}
      accessibilityHint={undefined}
      hitSlop={10}
      onPress={press}
      {...props}
    >
      <Icon name="chevron-left" size={24} color={color || theme.header_icon_color} {...icon} />
    </TouchableOpacity>
  );
}

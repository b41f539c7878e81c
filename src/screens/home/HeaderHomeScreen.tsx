import { useRoute } from '@react-navigation/native';
import { CartButton } from '@/components/cart/CartButton';
import { ChatIconHeader } from '@/components/chat/ChatIconHeader';
import { Header } from '@/components/header/Header';
import { SearchBar } from '@/components/search/SearchBar';
import { SearchIcon } from '@/components/search/SearchIcon';
import { AppTitle } from '@/components/ui/AppTitle';
import { HStack } from '@/components/ui/HStack';
import { frontScreen, homeRoute } from '@/routing/homeScreen';
import { useAppDesignStore } from '@/stores/appDesign';
import { useBranding, useTheme } from '@/theme/theme';

/** The header of all home screens, with what the front one wants in it. */
export function HeaderHomeScreen() {
  const { name } = useRoute();
  const { theme } = useTheme();
  const { search_type: search } = useBranding().branding;
  const front = useAppDesignStore(({ home }) => frontScreen(home));
  const isFront = name === 'HomeScreen' || (front && name === homeRoute(front.id));
  return (
    <Header
      title={
        <AppTitle ground={theme.header_background_color} textColor={theme.header_icon_color} />
      }
      headerRight={
        <HStack gap={8}>
          <ChatIconHeader icon_url={front?.settings?.chat_icon} />
          {search === 'search_icon' && <SearchIcon />}
          {!front?.settings?.hidden_cart_icon && <CartButton color={theme.header_icon_color} />}
        </HStack>
      }
      headerBottom={search === 'search_bar' && isFront ? <SearchBar /> : null}
    />
  );
}

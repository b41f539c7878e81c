import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { CartButton } from '@/components/cart/CartButton';
import { ImageElement } from '@/components/core/engine/ImageElement';
import { Header } from '@/components/header/Header';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import { ScrolledLine } from '@/components/header/ScrolledLine';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import type { Product } from '@/services/products/types';
import type { DesignElement } from '@/stores/branding';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { ShareProductButton } from './ShareProductButton';

interface ProductDetailHeaderProps extends DesignElement {
  product?: Product;
  /** How far the page is scrolled. */
  scrollY?: SharedValue<number>;
}

/** Over this many points of scrolling a floating header gets its background. */
const FADE = 100;

/** The header of a product's page. In some designs it floats over the pictures. */
export function ProductDetailHeader({
  settings = {},
  elements = {},
  product,
  scrollY,
}: ProductDetailHeaderProps) {
  const { theme } = useTheme();
  const isFloating = Boolean(settings.animated);
  const hasDisc = settings.icon_overlay !== false;
  const color = hasDisc ? colors.white : theme.header_icon_color;
  const logo = elements.logo?.settings;

  const background = useAnimatedStyle(() => ({
    opacity: isFloating ? Math.min(1, Math.max(0, (scrollY?.get() ?? 0) / FADE)) : 1,
  }));
  const holder = (icon: ReactNode) => (
    <View style={[styles.holder, hasDisc && styles.disc]}>{icon}</View>
  );

  return (
    <View style={[styles.header, isFloating && styles.floating]}>
      <Animated.View
        testID="header-background"
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: theme.header_background_color },
          background,
        ]}
      >
        <ScrolledLine scrollY={scrollY} />
      </Animated.View>
      <Header
        hasLine={false}
        customStyles={{ container: styles.clear }}
        headerLeft={holder(<HeaderBackButton color={color} />)}
        headerRight={
          <HStack gap={Number(settings.gap) || 0}>
            {settings.share_icon && product
              ? holder(<ShareProductButton product={product} color={color} />)
              : null}
            {settings.cart_icon ? holder(<CartButton isHeader size={20} color={color} />) : null}
          </HStack>
        }
        title={
          <View style={styles.middle}>
            {logo?.image_url ? <ImageElement settings={logo} style={styles.logo} /> : null}
            {settings.show_title ? (
              <Typography numberOfLines={1} fontSize={16} fontWeight={600}>
                {product?.title}
              </Typography>
            ) : null}
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 100 },
  floating: { position: 'absolute', top: 0, start: 0, end: 0 },
  clear: { backgroundColor: 'transparent' },
  holder: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  disc: { backgroundColor: 'rgba(0, 0, 0, 0.30)', borderRadius: 50 },
  middle: { height: 32, alignItems: 'center', justifyContent: 'center' },
  logo: { position: 'absolute' },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { sparklesIcon } from '@/components/assets/firstIcons';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { Typography } from '@/components/ui/Typography';
import { LoadingDots } from '@/components/video/LoadingDots';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { bubble } from './bubble';

const BAND = 40;

/** Stands in for an answer of which nothing has come yet. */
export function ChatBubleSearching() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const accent = readableOn(bubble.ground, theme.button_background_color || colors.black);
  const [width, setWidth] = useState(0);
  const isStill = useReducedMotion();
  return (
    <View style={styles.space}>
      <HStack style={[bubble.box, bubble.assistant]}>
        <Icon xml={sparklesIcon} size={16} color={accent} />
        <View
          style={styles.label}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        >
          <Typography fontWeight={500} color={colors.black}>
            {t('integrations:chat_loading')}
          </Typography>
          {width > 0 && !isStill && (
            <Animated.View style={[styles.band, passing(width)]}>
              <LinearGradient colors={SHINE} start={LEFT} end={RIGHT} style={styles.fill} />
            </Animated.View>
          )}
        </View>
        <LoadingDots size={4} gap={2} dotQuantity={3} color={accent} />
      </HStack>
    </View>
  );
}

/** In the bubble's own colour: it shows only where it passes over letters. */
const SHINE = [`${bubble.ground}00`, `${bubble.ground}CC`, `${bubble.ground}00`] as const;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };
const passing = (width: number) =>
  ({
    animationName: {
      '0%': { transform: [{ translateX: -BAND }] },
      '17%': { transform: [{ translateX: -BAND }] },
      '100%': { transform: [{ translateX: width }] },
    },
    animationDuration: 1800,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  }) as const;

const styles = StyleSheet.create({
  space: { paddingTop: 12 },
  label: { overflow: 'hidden' },
  band: { position: 'absolute', top: 0, bottom: 0, width: BAND },
  fill: { flex: 1 },
});

import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { sparklesIcon } from '@/components/assets/firstIcons';
import { useBottomInset } from '@/components/tabBar/useBottomInset';
import { TouchableAnimated } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { resizing } from '@/platform/resizing';
import { navigate } from '@/routing/navigate';
import { useEnabledAssistant } from '@/services/assistant/aiConciergeQueryService';
import { buttonInk } from '@/theme/accentColor';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { hexToRgba } from '@/utils/hexToRgba';

const openChat = () => navigate('AIConciergeChatScreen');

/** Leads to the shop's assistant, in shops that have one: a bar in the search, a floating button at home. */
export function ChatConciergeButton({ type = 'button' }: { type?: 'button' | 'widget' }) {
  if (!useEnabledAssistant()) return null;
  return type === 'widget' ? <Widget /> : <Bar />;
}

function Bar() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const color = buttonInk(theme);
  return (
    <TouchableOpacity
      onPress={openChat}
      style={[styles.bar, { borderColor: color, backgroundColor: color && hexToRgba(color, 0.04) }]}
    >
      <Icon xml={sparklesIcon} size={20} color={color} />
      <Typography color={color}>{t('search_filter:assistant_search')}</Typography>
    </TouchableOpacity>
  );
}

/** Milliseconds until the widget says what it is for, and for how long it does. */
const SILENCE = 2000;
const SPEECH = 10_000;

function Widget() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const bottom = 16 + useBottomInset();
  const [isWide, setWide] = useState(false);
  useEffect(() => {
    const timers = [
      setTimeout(setWide, SILENCE, true),
      setTimeout(setWide, SILENCE + SPEECH, false),
    ];
    return () => timers.forEach(clearTimeout);
  }, []);
  const label = t('search_filter:assistant_widget');
  // It is light in every shop, and white buttons are usual in dark ones.
  const ink = buttonInk({
    ...theme,
    background: styles.widget.backgroundColor,
    text: colors.black,
  });
  return (
    <TouchableAnimated
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={0.5}
      layout={resizing}
      onPress={openChat}
      style={[styles.widget, { bottom }]}
    >
      <Icon xml={sparklesIcon} size={24} color={ink} />
      {isWide && (
        <Animated.View entering={FadeIn}>
          <Typography fontWeight={500} color={colors.black} numberOfLines={1}>
            {label}
          </Typography>
        </Animated.View>
      )}
    </TouchableAnimated>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginHorizontal: 16,
    marginBottom: 16,
    borderWidth: 1,
    borderRadius: 8,
  },
  widget: {
    position: 'absolute',
    end: 16,
    height: 48,
    minWidth: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 24,
    backgroundColor: colors.gray200,
    boxShadow: '0 2px 8px rgba(24, 39, 75, 0.2)',
  },
});

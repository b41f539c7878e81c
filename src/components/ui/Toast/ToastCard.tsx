import { StyleSheet, View } from 'react-native';
import { closeCircleIcon } from '@/components/assets/firstIcons';
import { useTranslation } from '@/i18n/translator';
import type { ToastOptions } from '@/stores/toast';
import { colors } from '@/theme/palette';
import { HStack } from '../HStack';
import { SvgText } from '../SvgText';
import { TouchableOpacity } from '../TouchableOpacity';
import { Typography } from '../Typography';
import { variants } from './variants';

type ToastCardProps = Pick<ToastOptions, 'message' | 'variant' | 'light'> & { onClose: () => void };

/**
 * Neither upwards nor to the right, where the icons of the page's header are: a cart that has got something is opened
 * next, also while the card slides over it.
 */
const SLOP = { bottom: 13, left: 22 };

/** Some icons are white by themselves, and would vanish on a light card. */
const inkedIcon = (icon: string, ink: string) => icon.replaceAll(colors.white, ink);

/**
 * What a toast looks like: an icon strip, the message and a cross. It lies over the page's buttons, so presses
 * go through it, but for those on the cross.
 */
export function ToastCard({ message, variant = 'toast', light, onClose }: ToastCardProps) {
  const { t } = useTranslation();
  const look = variants[variant] ?? variants.toast;
  const ink = light ? (look.lightInk ?? look.card) : look.ink;
  const card = light ? styles.lightCard : { backgroundColor: look.card };

  return (
    <HStack gap={light ? 8 : 12} style={[styles.card, card]}>
      {look.icon && (
        <View style={[styles.icon, !light && [styles.strip, { backgroundColor: look.strip }]]}>
          <SvgText xml={light ? inkedIcon(look.icon, ink) : look.icon} fill={ink} />
        </View>
      )}
      <HStack style={[styles.content, !light && styles.padded]}>
        <View style={styles.message}>
          <Typography fontWeight={500} color={ink}>
            {message}
          </Typography>
        </View>
        <TouchableOpacity
          testID="ToastItem"
          aria-label={t('common:button_close')}
          hitSlop={SLOP}
          onPress={onClose}
        >
          <SvgText xml={closeCircleIcon} fill={ink} />
        </TouchableOpacity>
      </HStack>
    </HStack>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 46, borderRadius: 8, overflow: 'hidden', pointerEvents: 'box-none' },
  lightCard: { backgroundColor: colors.white, padding: 12 },
  icon: { alignSelf: 'stretch', justifyContent: 'center', pointerEvents: 'none' },
  strip: { paddingHorizontal: 10 },
  content: { flex: 1, pointerEvents: 'box-none' },
  padded: { padding: 12 },
  message: { flex: 1, pointerEvents: 'none' },
});

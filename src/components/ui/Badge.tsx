import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { HStack } from './HStack';
import { Icon } from './Icon';
import type { Named } from './named';
import { SvgText } from './SvgText';
import { TouchableOpacity } from './TouchableOpacity';
import { Typography } from './Typography';

const TONES = {
  base: { light: colors.gray300, dark: colors.gray1000 },
  primary: { light: colors.blue100, dark: colors.blue600 },
  violet: { light: '#EEEAFF', dark: '#543CBC' },
  success: { light: colors.green200, dark: colors.green600 },
  warning: { light: colors.yellow100, dark: colors.yellow600 },
  info: { light: colors.orange200, dark: colors.orange700 },
  danger: { light: '#FBE6E6', dark: colors.red700 },
};

const SIZES = {
  small: { box: { paddingHorizontal: 10, paddingVertical: 3 }, label: 11, close: 14 },
  large: { box: { paddingHorizontal: 14, paddingVertical: 6 }, label: 12, close: 20 },
};

export interface BadgeProps extends Named {
  variant?: keyof typeof TONES;
  tone?: 'light' | 'dark';
  size?: keyof typeof SIZES;
  label?: string;
  /** The text of an SVG picture before the label. Where it says more than the label, so does `aria-label`. */
  prefixIcon?: string;
  bgColor?: string;
  textColor?: string;
  dot?: boolean;
  closable?: boolean;
  onClose?: () => void;
}

/** A small pill that names a state. */
export function Badge({
  variant = 'base',
  tone = 'light',
  size = 'small',
  label,
  prefixIcon,
  bgColor,
  textColor,
  dot = false,
  closable = false,
  onClose,
  ...props
}: BadgeProps) {
  const { t } = useTranslation();
  const shades = TONES[variant] ?? TONES.base;
  const metrics = SIZES[size] ?? SIZES.large;
  const color = textColor || (tone === 'dark' ? colors.white : shades.dark);

  return (
    <HStack
      {...(props['aria-label'] && { accessible: true, role: 'img' })}
      {...props}
      gap={4}
      style={[styles.pill, metrics.box, { backgroundColor: bgColor || shades[tone] }]}
    >
      {dot && <View style={[styles.dot, { backgroundColor: color }]} />}
      {prefixIcon ? (
        <SvgText xml={prefixIcon} width={14} height={14} color={color} fill={color} />
      ) : null}
      <Typography fontWeight={600} fontSize={metrics.label} color={color}>
        {label}
      </Typography>
      {closable && (
        <TouchableOpacity
          hitSlop={(44 - metrics.close) / 2}
          aria-label={t('common:button_close')}
          onPress={onClose}
        >
          <Icon name="close-outline" size={metrics.close} color={color} />
        </TouchableOpacity>
      )}
    </HStack>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', borderRadius: 30 },
  dot: { width: 5, height: 5, borderRadius: 5 },
});

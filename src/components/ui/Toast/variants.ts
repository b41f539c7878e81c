import {
  dangerIcon,
  infoCircleIcon,
  tickCircleIcon,
  warningIcon,
} from '@/components/assets/firstIcons';
import type { ToastVariant } from '@/stores/toast';
import { colors } from '@/theme/palette';

interface ToastLook {
  card: string;
  /** Text and icons on the card. */
  ink: string;
  icon?: string;
  /** Behind the icon. */
  strip: string;
  /** Text and icons of a light toast; the card's colour where none is given. */
  lightInk?: string;
}

const { white, black } = colors;

export const variants: Record<ToastVariant, ToastLook> = {
  info: { card: colors.blue700, ink: white, icon: infoCircleIcon, strip: colors.blue800 },
  success: { card: colors.green600, ink: white, icon: tickCircleIcon, strip: colors.green700 },
  warning: {
    card: colors.yellow600,
    ink: black,
    icon: warningIcon,
    strip: colors.yellow700,
    lightInk: colors.yellow900,
  },
  danger: { card: colors.red700, ink: white, icon: dangerIcon, strip: colors.red800 },
  toast: { card: colors.gray1000, ink: white, strip: 'transparent' },
};

import { I18nManager } from 'react-native';
import type { alignByPage as alignOnPhone, direction as phone } from './direction';

const isRTL = /^(ar|ckb|dv|fa|he|iw|ps|sd|ug|ur|yi)\b/i.test(navigator.language);

// react-native-web knows a direction for parts of a page only, and always answers "from left to right"
Object.assign(I18nManager, { isRTL, getConstants: () => ({ isRTL }) });
if (isRTL) document.documentElement.dir = 'rtl';

export const direction: typeof phone = isRTL ? { dir: 'rtl' } : {};

const MIRRORED = { left: 'right', right: 'left' } as const;

export const alignByPage: typeof alignOnPhone = (align = 'left') =>
  isRTL && (align === 'left' || align === 'right') ? MIRRORED[align] : align;
export const alignField = alignByPage;

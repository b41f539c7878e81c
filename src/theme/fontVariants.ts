/** Variant keys and the names of their faces. */
export const FONT_VARIANTS: Record<string, string> = {
  '100': 'Thin',
  '200': 'ExtraLight',
  '300': 'Light',
  '400': 'Regular',
  '500': 'Medium',
  '600': 'SemiBold',
  '700': 'Bold',
  '800': 'ExtraBold',
  '900': 'Black',
  '100italic': 'ThinItalic',
  '200italic': 'ExtraLightItalic',
  '300italic': 'LightItalic',
  '400italic': 'Italic',
  '500italic': 'MediumItalic',
  '600italic': 'SemiBoldItalic',
  '700italic': 'BoldItalic',
  '800italic': 'ExtraBoldItalic',
  '900italic': 'BlackItalic',
  regular: 'Regular',
  italic: 'Italic',
};

/** The variant to try next when a font has no file for one. */
const FONT_WEIGHT_FALLBACK: Record<string, string> = {
  '100': '200',
  '200': '300',
  '300': '400',
  '400': '400',
  '500': '400',
  '600': '700',
  '700': '700',
  '800': '700',
  '900': '800',
  '100italic': '200italic',
  '200italic': '300italic',
  '300italic': '400italic',
  '400italic': '400',
  '500italic': '400italic',
  '600italic': '700italic',
  '700italic': '700',
  '800italic': '700italic',
  '900italic': '800italic',
};

export interface FaceWish {
  fontWeight?: number | string;
  fontStyle?: string;
}

const isAvailable = (key: string, files: Record<string, string>) =>
  Boolean(key === '400' ? files['400'] || files.regular : files[key]);

/** The face name ("SemiBold") that comes nearest to a wish among the font's files. */
export function nearestFace(
  { fontWeight = 400, fontStyle }: FaceWish,
  files: Record<string, string>,
) {
  let key: string | undefined = `${fontWeight}${fontStyle === 'italic' ? 'italic' : ''}`;
  const steps = Object.keys(FONT_WEIGHT_FALLBACK).length;
  for (let step = 0; step < steps && key && !isAvailable(key, files); step += 1) {
    key = FONT_WEIGHT_FALLBACK[key];
  }
  return key ? FONT_VARIANTS[key] : undefined;
}

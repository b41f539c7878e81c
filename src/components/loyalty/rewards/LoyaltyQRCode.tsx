import { memo, useMemo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTranslation } from '@/i18n/translator';
import { SkeletonLoyaltyBaseQrCode } from '../skeletons';
import { qrPath } from './qrPath';

interface LoyaltyQRCodeProps {
  /** What a reader gets, as JSON. */
  codeData: unknown;
  containerStyle?: StyleProp<ViewStyle>;
  /** Points along each side. */
  size?: number;
}

function toText(codeData: unknown) {
  try {
    return JSON.stringify(codeData) ?? '';
  } catch {
    return '';
  }
}

/** A record as a QR code, black on white whatever the theme: readers want it so. */
export const LoyaltyQRCode = memo(function LoyaltyQRCode({
  codeData,
  containerStyle,
  size = 120,
}: LoyaltyQRCodeProps) {
  const { t } = useTranslation();
  const text = toText(codeData);
  const code = useMemo(() => (text ? qrPath(text) : undefined), [text]);
  if (!code) return <SkeletonLoyaltyBaseQrCode width={size} height={size} />;
  return (
    <View
      accessible
      role="img"
      aria-label={t('integrations:qr_code')}
      style={[styles.paper, { width: size, height: size }, containerStyle]}
    >
      <Svg width={size} height={size} viewBox={`0 0 ${code.side} ${code.side}`}>
        <Path d={code.path} fill="#000000" />
      </Svg>
    </View>
  );
});

const styles = StyleSheet.create({ paper: { backgroundColor: '#FFFFFF', borderRadius: 8 } });

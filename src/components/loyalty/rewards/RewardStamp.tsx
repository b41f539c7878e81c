import { StyleSheet, View } from 'react-native';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { accentColor } from '@/theme/accentColor';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { backGroundIcon } from '../icons';
import { getRewardIconData } from './rewardTypes';

/** The kind of a reward as a stamp in the shop's colour. */
export function RewardStamp({ type }: { type?: string }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { icon, description } = getRewardIconData(type);
  return (
    <View style={styles.stamp}>
      <SvgText xml={backGroundIcon} fill={accentColor(theme)} style={StyleSheet.absoluteFill} />
      <View>
        <SvgText xml={icon} />
      </View>
      <Typography
        fontSize={8}
        color={colors.white}
        textAlign="center"
        numberOfLines={2}
        maxFontSizeMultiplier={1.25}
        style={styles.text}
      >
        {t(description)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  stamp: { width: 88, height: 88, alignItems: 'center', justifyContent: 'center', gap: 2 },
  text: { maxWidth: 60 },
});

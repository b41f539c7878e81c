import { LinearGradient } from 'expo-linear-gradient';
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SkeletonLoyaltyBaseSpinWheel } from '@/components/loyalty/skeletons';
import { Apology } from '@/components/ui/Apology';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { LoyaltySpinWheelProgram } from '@/services/loyalty/types';
import { useSpinWheelProgram } from '@/services/loyalty/useLoyaltySpinWheel';
import { colors } from '@/theme/palette';
import { LoyaltyBaseSpinWheelComponent } from './LoyaltyBaseSpinWheelComponent';
import { SpinWheelLabel } from './SpinWheelLabel';
import { useSpin } from './useSpin';

/** What the screen and the card leave beside the wheel, and the most that a large screen gives it. */
const MARGINS = 80;
const LARGEST = 420;

const GROUND = ['#323D4D', '#2B3A48', '#192C3E', '#172C40'] as const;
const RED = '#BB254A';
const REDS = ['#611024', '#881F39', RED];

function pieColorsOf({
  primaryColor,
  secondaryColor,
  tertiaryColor,
}: LoyaltySpinWheelProgram['styles'] = {}) {
  const chosen = [primaryColor, secondaryColor, tertiaryColor].filter((color) => !!color);
  return chosen.length > 0 ? (chosen as string[]) : REDS;
}

/** The wheel of fortune, and the button that turns it. */
export function LoyaltyBaseSpinWheel() {
  const { t } = useTranslation();
  const { items, colors: chosen, spinsLeft, ...program } = useSpinWheelProgram();
  const { wheel, spin, isWaiting, isSpinning } = useSpin(items);
  const pieColors = useMemo(() => pieColorsOf(chosen), [chosen]);
  const size = Math.min(useWindowDimensions().width - MARGINS, LARGEST);

  if (program.isLoading) return <SkeletonLoyaltyBaseSpinWheel />;
  if (program.hasFailed) return <Apology onRetry={() => void program.refetch()} />;
  return (
    <LinearGradient colors={GROUND} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.card}>
      <LoyaltyBaseSpinWheelComponent
        ref={wheel}
        data={items}
        renderItem={(item) => <SpinWheelLabel item={item} color={chosen?.textColor} />}
        size={size}
        pieColors={pieColors}
        label={[t('integrations:spin_wheel'), ...items.map(({ title }) => title)].join(', ')}
      />
      <View style={styles.actions}>
        <Button
          title={t('integrations:button_spin_wheel')}
          onPress={spin}
          isLoading={isWaiting}
          disabled={isSpinning || spinsLeft < 1}
          textColor={colors.white}
          textStyle={styles.word}
          style={styles.button}
        />
        <Typography fontWeight={500} textAlign="center" color={colors.white} aria-live="polite">
          {t('integrations:spins_left', { number: spinsLeft })}
        </Typography>
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 20,
    borderRadius: 16,
    paddingTop: 20,
    paddingHorizontal: 24,
    paddingBottom: 24,
  },
  actions: { alignItems: 'center', gap: 8 },
  button: {
    minHeight: 44,
    borderRadius: 8,
    borderWidth: 0,
    backgroundColor: RED,
    boxShadow: '0 5px 6.27px rgba(0,0,0,0.34)',
  },
  word: { fontSize: 24, lineHeight: 32, fontWeight: 700 },
});

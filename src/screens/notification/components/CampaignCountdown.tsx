import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/palette';
import { hexToRgba } from '@/utils/hexToRgba';

interface CampaignCountdownProps {
  left: { days: number; hours: number; minutes: number; seconds: number };
  color?: string;
}

/** The time until a campaign ends, on a touch of its colour. */
export function CampaignCountdown({ left, color }: CampaignCountdownProps) {
  const cells = [
    ['DAYS', left.days],
    ['HOURS', left.hours],
    ['MIN', left.minutes],
    ['SEC', left.seconds],
  ] as const;
  return (
    <HStack role="timer" style={[styles.strip, { backgroundColor: hexToRgba(color, 0.07) }]}>
      {cells.map(([name, count], index) => (
        <Fragment key={name}>
          {index > 0 && <Typography color={colors.black}>|</Typography>}
          <View style={styles.cell}>
            <Typography fontSize={14} fontWeight={800} color={colors.black}>
              {count}
            </Typography>
            <Typography fontSize={10} color={colors.black}>
              {name}
            </Typography>
          </View>
        </Fragment>
      ))}
    </HStack>
  );
}

const styles = StyleSheet.create({
  strip: { width: 260, height: 44, borderRadius: 22, justifyContent: 'space-evenly' },
  cell: { minWidth: 40, alignItems: 'center' },
});

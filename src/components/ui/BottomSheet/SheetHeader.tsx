import { useBottomSheet } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { CloseButton } from '../CloseButton';
import { HStack } from '../HStack';
import { Typography } from '../Typography';

interface SheetHeaderProps {
  title: string;
  headerLeft?: ReactNode;
}

export function SheetHeader({ title, headerLeft }: SheetHeaderProps) {
  const { theme } = useTheme();
  const { close } = useBottomSheet();
  return (
    <HStack style={[styles.row, { borderColor: theme.divide_color || colors.gray400 }]}>
      <View style={styles.side}>{headerLeft}</View>
      <Typography
        role="heading"
        fontSize={16}
        maxFontSizeMultiplier={1.15} // as a screen's title
        fontWeight={600}
        textAlign="center"
        numberOfLines={2}
        style={styles.title}
      >
        {title}
      </Typography>
      <View style={[styles.side, styles.end]}>
        <CloseButton size={20} onPress={() => close()} />
      </View>
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { padding: 16, borderBottomWidth: 1 },
  title: { flexShrink: 1, maxWidth: '80%' },
  // equal sides keep the title in the middle
  side: { flex: 1, minWidth: 24, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
});

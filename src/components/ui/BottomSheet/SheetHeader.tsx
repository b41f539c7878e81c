import { useBottomSheet } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { CloseButton } from '../CloseButton';
import { HStack } from '../HStack';
import { Typography } from '../Typography';

export interface SheetHeaderProps {
  title: string;
  headerLeft?: ReactNode;
}

export function SheetHeader({ title, headerLeft }: SheetHeaderProps) {
  const { theme } = useTheme();
  const { close } = useBottomSheet();
  return (
    <HStack style={[styles.row, { borderColor: theme.divide_color || colors.gray400 }]}>
      <View style={styles.title}>
        <Typography
          role="heading"
          fontSize={16}
          fontWeight={600}
          textAlign="center"
          numberOfLines={1}
          style={styles.text}
        >
          {title}
        </Typography>
      </View>
      <View>{headerLeft}</View>
      <CloseButton size={20} onPress={() => close()} />
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { padding: 16, justifyContent: 'space-between', borderBottomWidth: 1 },
  title: {
    position: 'absolute',
    start: 0,
    end: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  text: { maxWidth: '80%' },
});

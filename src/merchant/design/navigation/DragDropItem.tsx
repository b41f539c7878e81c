import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabBarIcon } from '@/components/tabBar/TabBarIcon';
import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/palette';
import { MoveHandle, type MoveHandleProps } from './MoveHandle';

interface DragDropItemProps {
  title: string;
  /** Name of a navigation icon. */
  icon?: string;
  /** Right after the title. */
  plainText?: string;
  /** Below the title. */
  subTitle?: ReactNode;
  /** At the end of the row. */
  rightItem?: ReactNode;
  /** For a row that can be moved. */
  place?: Omit<MoveHandleProps, 'label'>;
}

/** A row of the navigation editors: a tab or an entry of the side menu. */
export function DragDropItem({
  title,
  icon,
  plainText,
  subTitle,
  rightItem,
  place,
}: DragDropItemProps) {
  return (
    <View style={[styles.box, !place && styles.still]}>
      {place ? <MoveHandle label={title} {...place} /> : null}
      <View style={styles.middle}>
        {icon ? <TabBarIcon iconName={icon} iconColor={colors.black} /> : null}
        <View style={styles.texts}>
          <Typography fontWeight={500} color={colors.gray1000}>
            {title}
            {plainText ? <Typography color={colors.gray700}> {plainText}</Typography> : null}
          </Typography>
          {subTitle}
        </View>
      </View>
      {rightItem}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
  },
  // one that can be moved has a ground that shows when it is
  still: { backgroundColor: colors.gray300 },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 4 },
});

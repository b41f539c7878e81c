import { StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/palette';

interface HeaderPreviewNavigatorProps {
  title?: string;
  description?: string;
  /** Makes the title a button. */
  titleActions?: () => void;
  onHeaderHeight?: (height: number) => void;
}

/** The large title over a merchant's page, which scrolls away with it. */
export function HeaderPreviewNavigator({
  title,
  description,
  titleActions,
  onHeaderHeight,
}: HeaderPreviewNavigatorProps) {
  const heading = (
    <HStack gap={8}>
      <Typography role="heading" fontSize={24} fontWeight={600} style={styles.title}>
        {title}
      </Typography>
      {titleActions ? <Icon name="chevron-down-outline" size={24} color={colors.black} /> : null}
    </HStack>
  );
  return (
    <View
      style={styles.block}
      onLayout={({ nativeEvent }) => onHeaderHeight?.(nativeEvent.layout.height)}
    >
      {title && titleActions ? (
        <TouchableOpacity onPress={titleActions}>{heading}</TouchableOpacity>
      ) : null}
      {title && !titleActions ? heading : null}
      {description ? (
        <Typography lineHeight={20} color={colors.gray800} style={styles.description}>
          {description}
        </Typography>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: 20 },
  title: { flexShrink: 1 },
  description: { marginTop: 4 },
});

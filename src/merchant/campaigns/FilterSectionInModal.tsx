import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';

interface FilterSectionInModalProps {
  title: string;
  /** The options with the keys of their labels. */
  items: Map<string, string>;
  itemsActive: string[];
  onSelected: (key: string) => void;
}

/** Options of which any number can be chosen. */
export function FilterSectionInModal({
  title,
  items,
  itemsActive,
  onSelected,
}: FilterSectionInModalProps) {
  const { t } = useTranslation();
  return (
    <View role="group" aria-label={title}>
      <Typography fontSize={12} fontWeight={600} color={colors.gray700}>
        {title}
      </Typography>
      <ScrollView horizontal style={styles.row} contentContainerStyle={styles.options}>
        {[...items].map(([key, label]) => {
          const isActive = itemsActive.includes(key);
          return (
            <TouchableOpacity
              key={key}
              accessibilityRole="checkbox"
              aria-checked={isActive}
              hitSlop={4}
              onPress={() => onSelected(key)}
              style={[styles.option, isActive && styles.active]}
            >
              <Typography fontWeight={isActive ? 500 : 400} color={colors.gray1000}>
                {t(label)}
              </Typography>
            </TouchableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, marginHorizontal: -16 },
  options: { gap: 16, padding: 16 },
  option: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray300,
    backgroundColor: colors.white,
  },
  active: { borderColor: colors.black, backgroundColor: colors.gray300 },
});

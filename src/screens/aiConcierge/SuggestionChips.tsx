import { StyleSheet, View } from 'react-native';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';

interface SuggestionChipsProps {
  /** Keys of texts; one without a text shows itself. */
  suggestions: string[];
  onSuggestion: (text: string) => void;
}

/** Questions to begin with. */
export function SuggestionChips({ suggestions, onSuggestion }: SuggestionChipsProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {suggestions.map((key) => {
        const text = t(`integrations:${key}`, { defaultValue: key });
        return (
          <TouchableOpacity key={key} onPress={() => onSuggestion(text)} style={styles.chip}>
            <Typography fontSize={12} color={colors.black}>
              {text}
            </Typography>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  chip: {
    maxWidth: '100%',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.gray300,
  },
});

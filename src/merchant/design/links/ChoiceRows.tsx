import { useRef, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { tickCircleFillIcon } from '@/components/assets/icons';
import { EndOfList } from '@/components/ui/EndOfList';
import { Icon } from '@/components/ui/Icon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import type { Paging } from '@/utils/usePaging';

export interface Choice {
  value: string;
  title: string;
}

interface ChoiceRowsProps {
  /** What a screen reader calls the list. */
  label: string;
  choices: Choice[];
  /** The chosen one; it need not be among the rows. */
  chosen?: Choice;
  /** Above the rows: a search field. */
  header?: ReactNode;
  /** In place of the rows when there are none. */
  empty?: ReactNode;
  isLoading?: boolean;
  /** Without it these are all. */
  paging?: Paging;
  onChoose: (choice: Choice) => void;
  style?: StyleProp<ViewStyle>;
}

/** Points before the end at which the next page is fetched. */
const AHEAD = 200;

/** Tells when the end of a scroll view is near, be it scrolled or not. */
function useEndWatch(onEndReached?: () => void) {
  const seen = useRef({ offset: 0, window: 0, content: 0 });
  return (change: Partial<typeof seen.current>) => {
    const { offset, window, content } = Object.assign(seen.current, change);
    if (window > 0 && content - offset - window < AHEAD) onEndReached?.();
  };
}

/** One choice out of a list that scrolls within its page or sheet. */
export function ChoiceRows({
  label,
  choices,
  chosen,
  header,
  empty,
  isLoading = false,
  paging,
  onChoose,
  style,
}: ChoiceRowsProps) {
  const { t } = useTranslation();
  const watchEnd = useEndWatch(paging?.onEndReached);
  return (
    <View style={[styles.picker, style]}>
      {header}
      {chosen?.title ? (
        <Typography fontSize={12} fontWeight={600} colorVariant="secondary">
          {t('zudovod_design:selected', { title: chosen.title })}
        </Typography>
      ) : null}
      {isLoading ? <ActivityIndicator size={20} color={colors.gray700} /> : null}
      <ScrollView
        nestedScrollEnabled
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => watchEnd({ offset: nativeEvent.contentOffset.y })}
        onLayout={({ nativeEvent }) => watchEnd({ window: nativeEvent.layout.height })}
        onContentSizeChange={(_width, content) => watchEnd({ content })}
      >
        <View accessibilityRole="radiogroup" aria-label={label}>
          {choices.map((choice, index) => {
            const isChosen = choice.value === chosen?.value;
            return (
              <View key={choice.value}>
                {index > 0 ? <Separator backgroundColor={colors.gray300} /> : null}
                <TouchableOpacity
                  accessibilityRole="radio"
                  aria-checked={isChosen}
                  onPress={() => onChoose(choice)}
                  style={styles.row}
                >
                  <Typography
                    numberOfLines={1}
                    fontWeight={isChosen ? 600 : 400}
                    style={styles.title}
                  >
                    {choice.title}
                  </Typography>
                  {isChosen ? <Icon xml={tickCircleFillIcon} color={colors.blue700} /> : null}
                </TouchableOpacity>
              </View>
            );
          })}
        </View>
        {choices.length === 0 && !isLoading ? empty : null}
        {paging && choices.length > 0 ? <EndOfList {...paging} /> : null}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { gap: 8 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});

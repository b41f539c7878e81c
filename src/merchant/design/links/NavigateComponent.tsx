import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import type { LinkKind } from './linkKinds';
import { navigateToData } from './navigateToData';

interface NavigateComponentProps {
  /** The kinds to offer, in their order. */
  data: LinkKind[];
  /** The chosen kind. */
  page?: string;
  value?: string;
  disable?: boolean;
  /** Of the row of chips. */
  style?: StyleProp<ViewStyle>;
  /** Of the picker below. */
  childrenStyle?: StyleProp<ViewStyle>;
  error?: string;
  /** Told also when the chosen kind is pressed again. */
  onChangePage: (kind: LinkKind) => void;
  onChangeValue: (value: string) => void;
  onGone?: () => void;
}

/** Chooses where a link leads: first the kind, then what it leads to. */
export function NavigateComponent({
  data,
  page,
  value,
  disable = false,
  style,
  childrenStyle,
  error,
  onChangePage,
  onChangeValue,
  onGone,
}: NavigateComponentProps) {
  const { t } = useTranslation();
  const Picker = data.some((each) => each === page)
    ? navigateToData[page as LinkKind].Picker
    : undefined;
  return (
    <View style={styles.column}>
      <ScrollView horizontal style={styles.fixed}>
        <View
          accessibilityRole="radiogroup"
          aria-label={t('zudovod_design:navigate_to')}
          style={[styles.chips, style]}
        >
          {data.map((each) => {
            const isChosen = each === page;
            return (
              <TouchableOpacity
                key={each}
                accessibilityRole="radio"
                aria-checked={isChosen}
                disabled={disable}
                hitSlop={{ top: 4, bottom: 4 }}
                onPress={() => onChangePage(each)}
                style={[styles.chip, isChosen && styles.chosen]}
              >
                <Typography color={isChosen ? colors.gray1000 : colors.gray700}>
                  {t(navigateToData[each].title)}
                </Typography>
              </TouchableOpacity>
            );
          })}
        </View>
      </ScrollView>
      {Picker ? (
        <Picker
          key={page}
          value={value}
          disable={disable}
          error={error}
          style={childrenStyle}
          onChangeValue={onChangeValue}
          onGone={onGone}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16 },
  fixed: { flexGrow: 0 },
  chips: { flexDirection: 'row', gap: 12, paddingVertical: 4, paddingHorizontal: 2 },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.gray400,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.gray1000 },
});

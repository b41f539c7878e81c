import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextElement } from '@/components/core/engine/TextElement';
import { useTranslation } from '@/i18n/translator';
import type { DesignSettings } from '@/stores/branding';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';

interface TimeLeftProps {
  left: Record<(typeof UNITS)[number], number>;
  gap: number;
  /** Of the box around; the figures take it up. */
  color?: string;
  time?: DesignSettings;
  description?: DesignSettings;
}

const UNITS = ['days', 'hours', 'minutes', 'seconds'] as const;

/** Four cells share one row, so their texts grow only a little with the system's. */
const LARGEST = 1.2;

/** Four cells with a colon between them. */
export function TimeLeft({ left, gap, color, time = {}, description }: TimeLeftProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const { font_size, font_weight } = time;
  const cell = [
    parseStyleSetting(time),
    styles.cell,
    { backgroundColor: theme.background, borderRadius: theme.border_radius },
  ];
  return (
    <View accessible accessibilityRole="timer" style={[styles.row, { gap }]}>
      {UNITS.map((unit, place) => (
        <Fragment key={unit}>
          {place > 0 && (
            <TextElement
              value=":"
              settings={description}
              // on a box without a colour of its own it would not be seen
              style={{
                color: color ? readableOn(color, theme.background) : theme.primary_text_color,
              }}
            />
          )}
          <View style={cell}>
            <TextElement
              value={left[unit]}
              settings={{ font_size, font_weight }}
              maxFontSizeMultiplier={LARGEST}
              style={[
                styles.figure,
                color ? { color: readableOn(theme.background, color) } : undefined,
              ]}
            />
            <TextElement
              value={t(`block:countdown_${unit}`)}
              useI18n={false}
              settings={description}
              maxFontSizeMultiplier={LARGEST}
              numberOfLines={1}
              adjustsFontSizeToFit
              style={{ color: theme.secondary_text_color }}
            />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1, alignItems: 'center' },
  // figures of one width: the row stays still while they change
  figure: { fontVariant: ['tabular-nums'] },
});

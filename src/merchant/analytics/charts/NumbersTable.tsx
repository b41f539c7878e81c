import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import type { ChartData } from '../../services/analytics/readChart';
import { pointText } from './axis';

interface NumbersTableProps extends ChartData {
  title: string;
  write: (value: number) => string;
}

const cell = { fontSize: 13, lineHeight: 20, style: { flex: 1 } };

/** Every number of a chart, for whoever wants it exactly or does not see the drawing. */
export function NumbersTable({ title, labels, series, write }: NumbersTableProps) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const button = isOpen ? t('zudovod_analytics:hide_numbers') : t('zudovod_analytics:show_numbers');
  return (
    <View style={styles.block}>
      <Button
        variant="plain"
        title={button}
        aria-label={`${button}: ${title}`}
        aria-expanded={isOpen}
        textColor={colors.blue700}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen && (
        <View role="table" aria-label={title}>
          {series.length > 1 && (
            <View role="row" style={styles.row}>
              <Typography {...cell} role="columnheader" />
              {series.map(({ name }) => (
                <Typography
                  {...cell}
                  key={name}
                  role="columnheader"
                  fontWeight={600}
                  textAlign="right"
                  color={colors.gray900}
                >
                  {t(name)}
                </Typography>
              ))}
            </View>
          )}
          {labels.map((label, index) => (
            <View
              key={label}
              // a phone reads a row as one sentence
              accessible
              role="row"
              aria-label={`${pointText(label)}: ${series
                .map(({ name, values }) => `${t(name)} ${write(values[index] ?? 0)}`.trim())
                .join(', ')}`}
              style={styles.row}
            >
              <Typography {...cell} role="rowheader" color={colors.gray900}>
                {pointText(label)}
              </Typography>
              {series.map(({ name, values }) => (
                <Typography
                  {...cell}
                  key={name}
                  role="cell"
                  textAlign="right"
                  color={colors.gray1000}
                >
                  {write(values[index] ?? 0)}
                </Typography>
              ))}
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 6,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.gray300,
  },
});

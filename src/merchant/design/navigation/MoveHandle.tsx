import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { stepProps, type Direction } from '@/components/ui/stepProps';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { dragIcon } from '../../icons';

export interface MoveHandleProps {
  /** What the row is called. */
  label: string;
  /** Counted from 0. */
  index: number;
  count: number;
  disabled?: boolean;
  /** 1 is down. */
  onStep: (direction: Direction) => void;
}

const KEYS: Record<string, Direction> = { ArrowUp: -1, ArrowDown: 1 };

/** Shows that a row can be moved. A finger or a mouse takes the row anywhere, the keyboard takes this. */
export function MoveHandle({ label, index, count, disabled, onStep }: MoveHandleProps) {
  const { t } = useTranslation();
  const step = (direction: Direction) => {
    const place = index + direction;
    if (place >= 0 && place < count) onStep(direction);
  };
  return (
    <View
      {...stepProps({ keys: KEYS, disabled, onStep: step })}
      aria-label={t('zudovod_design:place_of', { item: label })}
      aria-orientation="vertical"
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={index + 1}
      aria-valuetext={`${index + 1} / ${count}`}
      style={styles.handle}
    >
      <Icon xml={dragIcon} color={colors.gray700} />
    </View>
  );
}

const styles = StyleSheet.create({
  handle: { width: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
});

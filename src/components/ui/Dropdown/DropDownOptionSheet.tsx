import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tickCircleFillIcon } from '@/components/assets/icons';
import { useTranslation } from '@/i18n/translator';
import { arrowsChoose } from '@/platform/arrowsChoose';
import { colors } from '@/theme/palette';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { TouchableOpacity } from '../TouchableOpacity';
import { Typography } from '../Typography';
import { useLineColor } from '../useLineColor';
import { WrapperBottomSheet } from '../WrapperBottomSheet';

export interface DropDownOption<Value = unknown> {
  label: string;
  value: Value;
}

interface DropDownOptionSheetProps {
  value?: unknown;
  options: DropDownOption[];
}

/** A managed sheet that settles with the chosen value; closed in another way it never settles. */
export const DropDownOptionSheet = NiceModal.create(
  ({ value, options }: DropDownOptionSheetProps) => {
    const { t } = useTranslation();
    const modal = useModal();
    const borderColor = useLineColor(colors.gray400);
    const [selected, setSelected] = useState(value);
    return (
      <WrapperBottomSheet title={t('zudovod_notif:select_unit')} containerStyle={styles.content}>
        <View {...arrowsChoose} role="radiogroup">
          {options.map((option, index) => {
            const isSelected = option.value === selected;
            return (
              <TouchableOpacity
                key={index}
                accessibilityRole="radio"
                aria-checked={isSelected}
                onPress={() => setSelected(option.value)}
                style={[styles.row, index > 0 && styles.divided, { borderColor }]}
              >
                <Typography fontWeight={isSelected ? 600 : 400} style={styles.label}>
                  {option.label}
                </Typography>
                {isSelected && <Icon xml={tickCircleFillIcon} size={20} color={colors.blue700} />}
              </TouchableOpacity>
            );
          })}
        </View>
        <Button
          fullWidth
          title={t('zudovod_notif:button_done')}
          onPress={() => {
            modal.resolve(selected);
            modal.remove();
          }}
        />
        <Button
          fullWidth
          variant="plain"
          title={t('zudovod_notif:button_cancel')}
          onPress={modal.remove}
        />
      </WrapperBottomSheet>
    );
  },
);

const styles = StyleSheet.create({
  content: { paddingTop: 16, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 58, paddingVertical: 8 },
  divided: { borderTopWidth: 1 },
  label: { flex: 1 },
});

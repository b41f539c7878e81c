import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';

export interface QuantityOption {
  label: string;
  value: number;
}

interface QuantityPickerProps {
  selectedValue: number;
  data: QuantityOption[];
}

/** Settles with the quantity that was chosen; closed in any other way it never settles. */
export const QuantityPickerSheet = NiceModal.create(
  ({ selectedValue, data }: QuantityPickerProps) => {
    const { t } = useTranslation();
    const { theme } = useTheme();
    const modal = useModal();
    const [chosen, setChosen] = useState(selectedValue);
    const done = () => {
      modal.resolve(chosen);
      void modal.hide();
    };
    return (
      <WrapperBottomSheet containerStyle={styles.content}>
        <Typography role="heading" fontSize={16} fontWeight={600} textAlign="center">
          {t('product:quantity')}
        </Typography>
        <View role="radiogroup" aria-label={t('product:quantity')} style={styles.options}>
          {data.map(({ label, value }) => {
            const isChosen = value === chosen;
            return (
              <TouchableOpacity
                key={value}
                accessibilityRole="radio"
                aria-checked={isChosen}
                onPress={() => setChosen(value)}
                style={[
                  styles.option,
                  { borderColor: theme.divide_color },
                  isChosen && {
                    backgroundColor: theme.button_background_color,
                    borderColor: theme.button_background_color,
                  },
                ]}
              >
                <Typography
                  fontWeight={isChosen ? 600 : 400}
                  color={isChosen ? theme.button_text_color : undefined}
                >
                  {label}
                </Typography>
              </TouchableOpacity>
            );
          })}
        </View>
        <Button fullWidth title={t('zudovod:button_done')} onPress={done} />
      </WrapperBottomSheet>
    );
  },
);

const styles = StyleSheet.create({
  content: { gap: 16 },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  option: {
    minWidth: 56,
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { DateCalendar } from '@/components/ui/DateCalendar';
import { Typography } from '@/components/ui/Typography';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { useTranslation } from '@/i18n/translator';
import { calendarDay } from '@/services/delivery/calendarDay';
import type { SlotDay } from '@/services/delivery/types';

interface DeliveryDateCalendarSheetProps {
  /** Where it begins. */
  date?: string;
  days: SlotDay[];
}

/** Chooses one of the offered days on a calendar; settles with it. */
export const DeliveryDateCalendarSheet = NiceModal.create(
  ({ date = '', days }: DeliveryDateCalendarSheetProps) => {
    const { t } = useTranslation();
    const modal = useModal();
    const [marked, mark] = useState(calendarDay(date));
    const chosen = days.find((day) => calendarDay(day.date) === marked);
    const settle = () => {
      modal.resolve(chosen);
      void modal.hide();
    };
    return (
      <WrapperBottomSheet
        accessibilityLabel={t('cart_checkout:choose_day')}
        containerStyle={styles.content}
      >
        <DateCalendar
          date={marked}
          minDate={calendarDay(days[0]?.date ?? '')}
          maxDate={calendarDay(days.at(-1)?.date ?? '')}
          onChangeDate={({ dateString }) => mark(dateString)}
          style={styles.calendar}
        />
        <View style={styles.buttons}>
          {!chosen && (
            <Typography role="alert" textAlign="center" colorVariant="secondary">
              {t('cart_checkout:day_not_offered')}
            </Typography>
          )}
          <Button
            fullWidth
            title={t('cart_checkout:button_select_time')}
            disabled={!chosen}
            onPress={settle}
          />
          <Button
            fullWidth
            variant="plain"
            title={t('common:button_cancel')}
            onPress={() => void modal.hide()}
            style={styles.cancel}
          />
        </View>
      </WrapperBottomSheet>
    );
  },
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0, gap: 16 },
  calendar: { paddingHorizontal: 8 },
  buttons: { paddingHorizontal: 16, gap: 8 },
  cancel: { minHeight: 44 },
});

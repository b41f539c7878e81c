import { useRef, useState } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { DateCalendar } from '@/components/ui/DateCalendar';
import { ScrollView } from '@/components/ui/ScrollView';
import { useTranslation } from '@/i18n/translator';
import { goBack } from '@/routing/navigate';
import { halfHoursOf, todayIn, upcoming } from '../services/campaigns/scheduleTime';
import { useAdminNotificationStore } from '../services/campaigns/useAdminNotificationStore';
import { HalfHours } from './HalfHours';

const dayOf = (time: string) => time.slice(0, 10);

/** Chooses day and time of a scheduled push, as a clock in its zone shows them. */
export function DateTimeNotificationScreen() {
  const { t } = useTranslation();
  const bottom = useSafeAreaInsets().bottom || 16;
  const { sendPayload, picked: pickedBefore } = useAdminNotificationStore();
  const { timezone, schedule_time = '' } = sendPayload;
  const [chosen, setChosen] = useState(() => upcoming(schedule_time, timezone));
  const [picked, setPicked] = useState(pickedBefore);
  const times = halfHoursOf(dayOf(chosen), timezone);
  const earliest = upcoming('', timezone);
  const page = useRef<ScrollViewInstance>(null);

  const chooseDay = (day: string) => {
    const isPlanned = day === todayIn(timezone) && day === dayOf(schedule_time);
    const wanted = isPlanned ? schedule_time : `${day} 00:00`;
    setChosen(upcoming(picked?.clock ? `${day} ${picked.clock}` : wanted, timezone));
    setPicked({ ...picked });
    page.current?.scrollToEnd(); // a small phone shows the days alone, and a new day begins at midnight
  };
  const done = () => {
    useAdminNotificationStore.setState({
      sendPayload: { ...sendPayload, schedule_time: upcoming(chosen, timezone) },
      picked,
    });
    goBack();
  };

  return (
    <View style={styles.screen}>
      <ScrollView ref={page} contentContainerStyle={styles.content}>
        <DateCalendar
          date={dayOf(chosen)}
          today={todayIn(timezone)}
          minDate={dayOf(earliest)}
          onDayPress={({ dateString }) => chooseDay(dateString)}
        />
        <HalfHours
          label={t('zudovod_notif:modal_send_when')}
          times={times}
          value={chosen}
          onChange={(time) => {
            setChosen(time);
            setPicked({ clock: time.slice(11) });
          }}
        />
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom }]}>
        <Button fullWidth title={t('zudovod:button_done')} onPress={done} />
        <Button fullWidth variant="secondary" title={t('zudovod:button_cancel')} onPress={goBack} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: 16, gap: 16 },
  footer: { paddingTop: 8, paddingHorizontal: 16, gap: 12 },
});

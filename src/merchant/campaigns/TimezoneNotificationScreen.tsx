import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tickCircleFillIcon } from '@/components/assets/icons';
import { Button } from '@/components/ui/Button';
import { FlashList } from '@/components/ui/FlashList';
import { Icon } from '@/components/ui/Icon';
import { Separator } from '@/components/ui/Separator';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { getOffset } from '@/i18n/dateHelpers';
import { useTranslation } from '@/i18n/translator';
import { goBack } from '@/routing/navigate';
import { getShopDetail } from '@/stores/shopAdmin';
import { colors } from '@/theme/palette';
import { upcoming } from '../services/campaigns/scheduleTime';
import { useAdminNotificationStore } from '../services/campaigns/useAdminNotificationStore';
import { timezones } from './timezones';

interface TimezoneItemProps {
  label: string;
  isChosen: boolean;
  onChoose: (label: string) => void;
}

const TimezoneItem = memo(function TimezoneItem({ label, isChosen, onChoose }: TimezoneItemProps) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={() => onChoose(label)}
      style={styles.row}
    >
      <Typography fontWeight={isChosen ? 600 : 400} style={styles.label}>
        {t(label)}
      </Typography>
      {isChosen ? <Icon xml={tickCircleFillIcon} size={20} color={colors.blue700} /> : null}
    </TouchableOpacity>
  );
});

const Line = () => <Separator backgroundColor={colors.gray300} />;

/** Chooses the zone of a scheduled push. A time that nobody has picked is the next half hour there. */
export function TimezoneNotificationScreen() {
  const { t } = useTranslation();
  const bottom = useSafeAreaInsets().bottom || 16;
  const { sendPayload, picked, setSendPayload } = useAdminNotificationStore();
  const [chosen, setChosen] = useState(sendPayload.timezone || getShopDetail()?.timezone || '');
  const [start] = useState(() => {
    // the list lacks the names of most shops' own zones: then it opens at their offset
    const places = [chosen, getOffset(chosen) ?? ''].map((text) =>
      timezones.findIndex((label) => label.includes(text)),
    );
    return places.find((place) => place >= 0) ?? 0;
  });
  const done = () => {
    const schedule_time = upcoming(picked && sendPayload.schedule_time, chosen);
    setSendPayload({ timezone: chosen, schedule_time });
    goBack();
  };
  return (
    <View style={styles.screen}>
      <View
        accessibilityRole="radiogroup"
        aria-label={t('zudovod:select_time_zone')}
        style={styles.list}
      >
        <FlashList
          data={timezones}
          extraData={chosen}
          keyExtractor={(label) => label}
          initialScrollIndex={start}
          ItemSeparatorComponent={Line}
          renderItem={({ item }) => (
            <TimezoneItem label={item} isChosen={item === chosen} onChoose={setChosen} />
          )}
          contentContainerStyle={styles.content}
        />
      </View>
      <View style={[styles.footer, { paddingBottom: bottom }]}>
        <Button fullWidth title={t('zudovod:button_done')} disabled={!chosen} onPress={done} />
        <Button
          fullWidth
          variant="plain"
          title={t('zudovod:button_cancel')}
          onPress={goBack}
          style={styles.cancel}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { flex: 1 },
  content: { paddingHorizontal: 16 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
  },
  label: { flex: 1 },
  footer: { paddingTop: 8, paddingHorizontal: 16, gap: 4 },
  cancel: { minHeight: 44 },
});

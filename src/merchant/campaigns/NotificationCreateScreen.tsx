import NiceModal from '@ebay/nice-modal-react';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { Dropdown } from '@/components/ui/Dropdown';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useParams } from '@/routing/useParams';
import { toast } from '@/stores/toast';
import { colors } from '@/theme/palette';
import { AM_EVENT_PREVIEW, trackingAmplitudePreview } from '@/tracking/previewAnalytics';
import { ScrollViewPreviewNavigator } from '../frame/ScrollViewPreviewNavigator';
import { duplicateIcon } from '../icons';
import { departureText } from '../services/campaigns/scheduleTime';
import type { CampaignId } from '../services/campaigns/types';
import { automatedNotificationDefaults } from './automatedNotifications';
import { DeleteNotificationModal } from './DeleteNotificationModal';
import { NotificationFields } from './NotificationFields';
import { statusOf } from './statusTables';
import { TimePeriod } from './TimePeriod';
import { useNotificationForm } from './useNotificationForm';
import { useRest } from './useRest';

/** Writes a push campaign, or shows one that there is. */
export function NotificationCreateScreen() {
  const { t } = useTranslation();
  const params = useParams('NotificationCreateScreen');
  const { type, auto_type, id, duplicate } = params;
  const form = useNotificationForm(params);
  const { record, isLocked } = form;
  const { isResting } = useRest(); // a second tap may be meant for the screen that was there before
  const bottom = useSafeAreaInsets().bottom || 24;

  useHeaderActions(form.isViewing ? id : undefined, auto_type !== 'custom');
  useEffect(() => {
    void trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_NOTIFICATION_CREATE);
  }, []);
  useEffect(() => {
    if (duplicate) void trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_NOTIFICATION_DUPLICATE);
  }, [duplicate]);

  const isAuto = type === 'automated';
  const kind = automatedNotificationDefaults.get(auto_type ?? '');
  const shown = form.isViewing ? record : undefined;
  const status = shown && statusOf(shown);
  const departure = shown && departureText(shown);
  const { title, disabled, ...button } = form.button;

  return (
    <View style={styles.screen}>
      <ScrollViewPreviewNavigator
        nestedScrollEnabled
        title={isAuto ? t(kind?.pageTitle ?? '') : t('zudovod_notif:manual')}
        description={
          isAuto ? t(kind?.pageDescription ?? '') : t('zudovod_notif:manual_description')
        }
        containerStyle={styles.form}
      >
        {status ? <Badge size="large" variant={status.variant} label={t(status.content)} /> : null}
        {departure ? <Typography>{departure}</Typography> : null}
        {isAuto && kind?.timePeriod ? (
          <TimePeriod label={t(kind.timePeriod)} isLocked={isLocked} />
        ) : null}
        {auto_type === 'custom' ? <SegmentSelection segment={record?.segment_name} /> : null}
        <NotificationFields isLocked={isLocked} isViewing={form.isViewing} />
      </ScrollViewPreviewNavigator>
      <View style={[styles.footer, { paddingBottom: bottom }]}>
        {form.lacksTarget ? (
          <Typography fontSize={13} textAlign="center" color={colors.gray700}>
            {t('zudovod_notif:choose_target')}
          </Typography>
        ) : null}
        <Button
          {...button}
          fullWidth
          title={t(title)}
          disabled={disabled || isResting}
          isLoading={form.isBusy}
        />
      </View>
    </View>
  );
}

/** Duplicate and delete, in the header of a campaign that there is. */
function useHeaderActions(id: CampaignId | undefined, canDuplicate: boolean) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useLayoutEffect(() => {
    if (id === undefined) {
      navigation.setOptions({ headerRight: undefined });
      return;
    }
    const duplicate = () => {
      navigation.setParams({ duplicate: true });
      toast.show({ message: t('zudovod_notif:toast_notification_duplicated') });
    };
    navigation.setOptions({
      headerRight: () => (
        <HStack gap={20}>
          {canDuplicate ? (
            <TouchableOpacity
              aria-label={t('zudovod_notif:button_duplicate')}
              hitSlop={10}
              onPress={duplicate}
            >
              <Icon xml={duplicateIcon} size={24} color={colors.gray1000} />
            </TouchableOpacity>
          ) : null}
          <TouchableOpacity
            aria-label={t('zudovod_notif:button_delete')}
            aria-haspopup="dialog"
            hitSlop={10}
            onPress={() => void NiceModal.show(DeleteNotificationModal, { notificationId: id })}
          >
            <Icon name="trash-outline" size={24} color={colors.red700} />
          </TouchableOpacity>
        </HStack>
      ),
    });
  }, [navigation, id, canDuplicate, t]);
}

/** Whom a campaign for a part of the customers goes to. The part is chosen in the web admin. */
function SegmentSelection({ segment }: { segment?: string | null }) {
  const { t } = useTranslation();
  const label = t('zudovod_notif:select_segment');
  return (
    <View style={styles.segment}>
      <Typography fontWeight={500} color={colors.gray700}>
        {label}
      </Typography>
      <Dropdown
        disabled
        aria-label={label}
        options={[]}
        labelEmpty={segment || t('zudovod_notif:no_segment')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  form: { gap: 20 },
  segment: { gap: 8 },
  footer: { paddingTop: 8, paddingHorizontal: 16, gap: 8 },
});

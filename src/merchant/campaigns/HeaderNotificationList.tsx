import { StyleSheet, View } from 'react-native';
import { SwitchTab } from '@/components/ui/SwitchTab';
import { useTranslation } from '@/i18n/translator';
import { HeaderPreviewNavigator } from '../frame/HeaderPreviewNavigator';
import type { CampaignKind } from '../services/campaigns/types';
import { SearchBarNotifications } from './SearchBarNotifications';

interface HeaderNotificationListProps {
  type: CampaignKind;
  /** False where there is nothing to search in. */
  canSearch: boolean;
  setHeaderHeight: (height: number) => void;
  onNotificationTypeChange: (type: CampaignKind) => void;
}

const kinds: CampaignKind[] = ['manual', 'auto'];

/** Above the campaigns: what the page is about, the two kinds, the search. */
export function HeaderNotificationList({
  type,
  canSearch,
  setHeaderHeight,
  onNotificationTypeChange,
}: HeaderNotificationListProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <HeaderPreviewNavigator
        title={t('zudovod_notif:push_notif')}
        description={t('zudovod_notif:push_notif_description')}
        onHeaderHeight={setHeaderHeight}
      />
      <SwitchTab
        items={[{ title: t('zudovod_notif:manual') }, { title: t('zudovod_notif:automated') }]}
        index={kinds.indexOf(type)}
        onChangeTab={(index) => onNotificationTypeChange(kinds[index] ?? 'manual')}
      />
      {canSearch ? <SearchBarNotifications /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ header: { paddingBottom: 16 } });

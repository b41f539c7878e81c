import { StyleSheet } from 'react-native';
import { Badge } from '@/components/ui/Badge';
import { cardWithComponent } from '@/components/ui/Card';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { openAddress } from '@/platform/openAddress';
import { colors } from '@/theme/palette';
import { androidIcon, appleIcon } from '../icons';
import type { AppSubmissionStatus } from '../services/shopAdminApi';
import { chipOf, isBegun, isHandedIn } from './submission';

const PressableCard = cardWithComponent(TouchableOpacity);

export const storeIcon = (type: string) => (type === 'ios' ? appleIcon : androidIcon);
export const storeName = (type: string) => (type === 'ios' ? 'iOS' : 'Android');

/** One store and where the app stands there; without a listing nothing has begun. */
export function AppSubmissionItem(
  listing: Pick<AppSubmissionStatus, 'type'> & Partial<AppSubmissionStatus>,
) {
  const { t } = useTranslation();
  const { type, status, publish_link } = listing;
  const isDone = isHandedIn(listing);
  const isStuck = isBegun(listing) && !isDone;
  const chip = chipOf(listing);
  const invitation = `zudovod:more_customers_with_${type === 'ios' ? 'ios' : 'android'}`;
  const canOpen = status === 'published' && !isStuck && Boolean(publish_link);
  return (
    <PressableCard
      role={canOpen ? 'link' : undefined}
      disabled={!canOpen}
      onPress={() => void openAddress(publish_link ?? '')}
      style={[styles.card, isDone ? styles.done : styles.open]}
      containerStyle={styles.lines}
    >
      <HStack gap={8}>
        <Icon xml={storeIcon(type)} size={16} color={colors.black} />
        <Typography fontWeight={600} color={colors.black} style={styles.name}>
          {storeName(type)}
        </Typography>
        {isDone && <Badge dot tone="dark" variant={chip.variant} label={t(chip.content)} />}
      </HStack>
      {!isDone && (
        <Typography fontSize={12} lineHeight={18} color={colors.black}>
          {[t(invitation), isStuck && t('zudovod:few_step_to_finish')].filter(Boolean).join(' ')}
        </Typography>
      )}
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12 },
  open: { backgroundColor: colors.orange500 },
  done: { backgroundColor: colors.gray200 },
  lines: { gap: 4 },
  name: { flex: 1 },
});

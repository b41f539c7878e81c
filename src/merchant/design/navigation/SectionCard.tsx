import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { SkeletonItem, SkeletonPlaceholder } from '@/components/ui/Skeleton';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { SavedSwitch } from '../../frame/SavedSwitch';

interface SectionCardProps {
  title: string;
  picture: string;
  /** What is saved; nothing until it has been read. */
  saved?: { is_enabled?: boolean; data?: unknown[] };
  isLoading: boolean;
  /** A save is under way. */
  isSaving: boolean;
  /** It is this section that is being switched. */
  isSwitching: boolean;
  onOpen: () => void;
  onSwitch: () => void;
}

/** The bottom bar or the side menu, with a switch that shows and hides it for shoppers. */
export function SectionCard({
  title,
  picture,
  saved,
  isLoading,
  isSaving,
  isSwitching,
  onOpen,
  onSwitch,
}: SectionCardProps) {
  const { t } = useTranslation();
  return (
    <Card style={styles.card} containerStyle={styles.row}>
      <TouchableOpacity disabled={isSaving || isLoading} onPress={onOpen} style={styles.open}>
        <SvgText xml={picture} width={64} height={64} />
        <View style={styles.texts}>
          <Typography fontSize={16} fontWeight={600} color={colors.gray1000}>
            {title}
          </Typography>
          {isLoading ? (
            <SkeletonPlaceholder>
              <SkeletonItem width={50} height={17} borderRadius={3} />
            </SkeletonPlaceholder>
          ) : null}
          {saved ? (
            <Typography color={colors.gray800}>
              {`${saved.data?.length ?? 0} ${t('zudovod_design:items')}`}
            </Typography>
          ) : null}
        </View>
      </TouchableOpacity>
      <SavedSwitch
        aria-label={title}
        value={Boolean(saved?.is_enabled)}
        disabled={!saved || isSaving}
        isSwitching={isSwitching}
        onValueChange={onSwitch}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  row: { flexDirection: 'row', alignItems: 'center', paddingEnd: 16 },
  open: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  texts: { flex: 1, gap: 4 },
});

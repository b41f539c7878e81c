import NiceModal from '@ebay/nice-modal-react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useUtilsStore } from '@/stores/utilsStore';
import { colors } from '@/theme/palette';
import { redoIcon, tickIcon } from '../icons';
import { PublishThemeModal } from './PublishThemeModal';

interface FooterScrollViewPreviewProps {
  /** What the screen edits differs from what is saved. */
  isChangeData: boolean;
  /** A save is under way. */
  isLoading?: boolean;
  onSave: () => void;
  onDiscard: () => void;
  titleSave?: string;
  titleDiscard?: string;
  hiddenPublish?: boolean;
}

/** Below an editor: discard or save while something is unsaved, then publish while shoppers lack something. */
export function FooterScrollViewPreview({
  isChangeData,
  isLoading = false,
  onSave,
  onDiscard,
  titleSave,
  titleDiscard,
  hiddenPublish = false,
}: FooterScrollViewPreviewProps) {
  const { t } = useTranslation();
  const canPublish = useUtilsStore((state) => Boolean(state.availablePublish)) && !hiddenPublish;
  const paddingBottom = useSafeAreaInsets().bottom || 40;

  if (isChangeData && isLoading)
    return (
      <View role="status" style={[styles.bar, { paddingBottom }]}>
        <View style={styles.half}>
          <ActivityIndicator color={colors.gray700} />
          <Typography color={colors.gray800}>{t('zudovod:saving')}</Typography>
        </View>
      </View>
    );
  if (isChangeData)
    return (
      <View style={[styles.bar, { paddingBottom }]}>
        <TouchableOpacity onPress={onDiscard} style={styles.half}>
          <Icon xml={redoIcon} size={20} color={colors.red700} />
          <Typography fontWeight={500} color={colors.red700} style={styles.label}>
            {titleDiscard ?? t('zudovod:button_discard')}
          </Typography>
        </TouchableOpacity>
        <View style={styles.line} />
        <TouchableOpacity onPress={onSave} style={styles.half}>
          <Icon xml={tickIcon} size={20} color={colors.blue700} />
          <Typography fontWeight={500} color={colors.blue700} style={styles.label}>
            {titleSave ?? t('zudovod:button_save')}
          </Typography>
        </TouchableOpacity>
      </View>
    );
  if (!canPublish) return null;
  return (
    <View style={[styles.bar, styles.publish, { paddingBottom }]}>
      <TouchableOpacity onPress={() => void NiceModal.show(PublishThemeModal)} style={styles.half}>
        <Icon name="arrow-up-outline" size={24} color={colors.white} />
        <Typography fontWeight={500} color={colors.white} style={styles.label}>
          {t('zudovod:button_publish')}
        </Typography>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 8,
    backgroundColor: colors.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  publish: { backgroundColor: colors.blue700 },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 8,
  },
  label: { flexShrink: 1, textAlign: 'center' },
  line: { width: 1, height: 24, backgroundColor: colors.gray400 },
});

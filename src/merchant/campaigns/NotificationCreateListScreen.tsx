import { StyleSheet, View } from 'react-native';
import { cardWithComponent } from '@/components/ui/Card';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { colors } from '@/theme/palette';
import { ScrollViewPreviewNavigator } from '../frame/ScrollViewPreviewNavigator';
import { notificationCreateList } from './automatedNotifications';

const PressableCard = cardWithComponent(TouchableOpacity);
const sections = ['manual', 'automated'] as const;

/** Begins a campaign: which kind shall it be? */
export function NotificationCreateListScreen() {
  const { t } = useTranslation();
  const headings = {
    manual: t('zudovod_notif:manual'),
    automated: t('zudovod_notif:automated'),
  };
  return (
    <ScrollViewPreviewNavigator
      title={t('zudovod_notif:pagename_create')}
      containerStyle={styles.sections}
    >
      {sections.map((type) => (
        <View key={type} style={styles.section}>
          <Typography role="heading" aria-level={2} fontWeight={600} color={colors.gray800}>
            {headings[type]}
          </Typography>
          {notificationCreateList[type].map(({ title, description, image, auto_type }) => (
            <PressableCard
              key={auto_type}
              onPress={() => navigate('NotificationCreateScreen', { type, auto_type })}
              containerStyle={styles.row}
            >
              <SvgText xml={image} width={40} height={40} />
              <View style={styles.texts}>
                <Typography fontWeight={600}>{t(title)}</Typography>
                <Typography lineHeight={20} color={colors.gray800}>
                  {t(description)}
                </Typography>
              </View>
            </PressableCard>
          ))}
        </View>
      ))}
    </ScrollViewPreviewNavigator>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 24 },
  section: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
});

import { StyleSheet, View } from 'react-native';
import { cardWithComponent } from '@/components/ui/Card';
import { HStack } from '@/components/ui/HStack';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { colors } from '@/theme/palette';
import { ScrollViewPreviewNavigator } from '../frame/ScrollViewPreviewNavigator';
import { brandingPicture, navigationPicture } from '../icons';
import { useAdminBranding } from './branding/useAdminBranding';

const PressableCard = cardWithComponent(TouchableOpacity);

interface EditorCardProps {
  picture: string;
  title: string;
  description: string;
  onPress: () => void;
}

const EditorCard = ({ picture, title, description, onPress }: EditorCardProps) => (
  <PressableCard onPress={onPress}>
    <HStack gap={12}>
      <SvgText xml={picture} />
      <View style={styles.texts}>
        <Typography fontSize={16} fontWeight={600} color={colors.gray1000}>
          {title}
        </Typography>
        <Typography lineHeight={20} color={colors.gray700}>
          {description}
        </Typography>
      </View>
    </HStack>
  </PressableCard>
);

/** The tab from which merchants change how their app looks and where it leads. */
export function AppDesignScreen() {
  const { t } = useTranslation();
  useAdminBranding(); // is read by the time that its editor opens
  return (
    <ScrollViewPreviewNavigator
      title={t('zudovod:edit_title')}
      description={t('zudovod:edit_description')}
      containerStyle={styles.cards}
    >
      <EditorCard
        picture={brandingPicture}
        title={t('zudovod:branding')}
        description={t('zudovod:branding_description')}
        onPress={() => navigate('BrandingScreen')}
      />
      <EditorCard
        picture={navigationPicture}
        title={t('zudovod:navigation')}
        description={t('zudovod:navigation_description')}
        onPress={() => navigate('NavigationScreen')}
      />
    </ScrollViewPreviewNavigator>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 20 },
  texts: { flex: 1, gap: 4 },
});

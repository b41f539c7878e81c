import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useSideMenu } from './useSideMenu';

/** While the menu of the shop's website is on its way. */
export const MenuSkeleton = () => (
  <SkeletonContainer style={styles.fill}>
    <SkeletonItem gap={40} padding={16} paddingTop={32}>
      {['60%', '45%', '70%', '50%'].map((width) => (
        <SkeletonItem key={width} height={16} width={width} />
      ))}
    </SkeletonItem>
  </SkeletonContainer>
);

interface MenuFailedProps {
  isTrying: boolean;
  onRetry: () => void;
}

export function MenuFailed({ isTrying, onRetry }: MenuFailedProps) {
  const { t } = useTranslation();
  const { settings } = useSideMenu();
  return (
    <View style={[styles.fill, styles.failed]}>
      <Typography accessibilityRole="alert" textAlign="center" color={settings.text_color}>
        {t('navigation:menu_failed')}
      </Typography>
      <Button
        variant="secondary"
        title={t('common:button_try_again')}
        isLoading={isTrying}
        onPress={onRetry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  failed: { alignItems: 'center', justifyContent: 'center', gap: 16 },
});

import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { runUpdate } from '@/services/updates/takeUpdate';
import { useCodePush } from '@/services/updates/useCodePush';
import { buttonInk } from '@/theme/accentColor';
import { useTheme } from '@/theme/theme';

/** Shows how far a download is, then installs it at once; after a failure it begins again. */
export function UpdateButton() {
  const { t } = useTranslation();
  const { downloadProgress, availablePackage, codePushError, failedPackage, handleSilentUpdate } =
    useCodePush();
  if (codePushError) {
    return (
      <Button
        fullWidth
        variant="danger"
        title={t('common:button_try_again')}
        onPress={() => failedPackage && void handleSilentUpdate(failedPackage)}
      />
    );
  }
  if (!availablePackage) return <Progress percent={downloadProgress ?? 0} />;
  return (
    <Button
      fullWidth
      variant="secondary"
      title={t('account:button_update_app_version')}
      onPress={() => void runUpdate(availablePackage)}
    />
  );
}

function Progress({ percent }: { percent: number }) {
  const { theme } = useTheme();
  const color = buttonInk(theme);
  const width = useSharedValue(percent);
  useEffect(() => width.set(withTiming(percent)), [percent, width]);
  const bar = useAnimatedStyle(() => ({ width: `${width.get()}%` }));
  return (
    <Button fullWidth variant="secondary" isLoading aria-label={`${percent}%`}>
      <Animated.View style={[styles.bar, { backgroundColor: color }, bar]} />
      <HStack gap={8}>
        <ActivityIndicator size={20} color={color} />
        <Typography color={color}>{percent}%</Typography>
      </HStack>
    </Button>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, bottom: 0, start: 0, opacity: 0.2 },
});

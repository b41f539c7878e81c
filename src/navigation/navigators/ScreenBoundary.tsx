import { Component, Suspense, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { errorService } from '@/platform/errorService';
import { useTheme } from '@/theme/theme';
import { retryScreens } from './lazyScreen';

interface Props {
  /** Shown above the message on screens without a header around them, so that people can leave. */
  header?: ReactNode;
  children: ReactNode;
}

/** A screen that can't be shown says so and leaves the others standing. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error) {
    errorService.report({ error });
  }

  retry = () => {
    retryScreens();
    this.setState({ hasFailed: false });
  };

  override render() {
    if (!this.state.hasFailed)
      return <Suspense fallback={<Waiting />}>{this.props.children}</Suspense>;
    return (
      <>
        {this.props.header}
        <Apology onRetry={this.retry} />
      </>
    );
  }
}

/** Most screens are there at once: only a longer wait shows. */
function Waiting() {
  const { theme } = useTheme();
  return (
    <Animated.View entering={FadeIn.delay(400)} style={styles.middle}>
      <ActivityIndicator color={theme.button_background_color || theme.text} />
    </Animated.View>
  );
}

function Apology({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.middle}>
      <Typography fontSize={16} fontWeight={500} textAlign="center" accessibilityRole="alert">
        {t('common:screen_failed', 'This page could not be opened')}
      </Typography>
      <Typography textAlign="center" colorVariant="secondary">
        {t('common:screen_failed_hint', 'Check your connection, then try again.')}
      </Typography>
      <Button title={t('common:button_try_again', 'Try again')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});

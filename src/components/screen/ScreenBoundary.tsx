import { Component, Suspense, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Apology } from '@/components/ui/Apology';
import { errorService } from '@/platform/errorService';
import { useTheme } from '@/theme/theme';
import { refetchScreens, retryScreens } from './lazyScreen';

/** Milliseconds until code that did not arrive is asked for again. */
const PAUSE = 3000;

interface Props {
  /** Shown above the message on screens without a header around them, so that people can leave. */
  header?: ReactNode;
  children: ReactNode;
}

/** A screen that can't be shown says so, and tries again when the line is back. The others stay. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  private timer: ReturnType<typeof setTimeout> | undefined;

  override componentDidCatch(error: Error) {
    errorService.report({ error });
    this.wait();
  }

  override componentWillUnmount() {
    clearTimeout(this.timer);
  }

  /** What failed for its code alone comes by itself once the line is back. */
  wait = () => {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => void refetchScreens()?.then(this.retry, this.wait), PAUSE);
  };

  retry = () => {
    clearTimeout(this.timer);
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

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

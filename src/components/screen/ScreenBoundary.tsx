import { Component, Suspense, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Apology } from '@/components/ui/Apology';
import { translator } from '@/i18n/translator';
import { errorService } from '@/platform/errorService';
import { queryCache } from '@/services/clients/queryClient';
import { readPageAnew } from '@/services/design/readPageAnew';
import { useTheme } from '@/theme/theme';
import { isCodeMissing, refetchScreens, retryScreens } from './lazyScreen';

/** Milliseconds until code that did not arrive is asked for again. */
const PAUSE = 3000;

interface Props {
  /** Shown above the message on screens without a header around them, so that people can leave. */
  header?: ReactNode;
  children: ReactNode;
}

interface State {
  error?: Error;
  isReading: boolean;
}

/** A screen that can't be shown says so, and tries again when the line is back. The others stay. */
export class ScreenBoundary extends Component<Props, State> {
  override state: State = { isReading: false };

  static getDerivedStateFromError = (error: Error) => ({ error });

  private timer: ReturnType<typeof setTimeout> | undefined;
  private getReads?: ReturnType<typeof queryCache.noteReads>;

  override componentDidCatch(error: Error) {
    this.getReads = queryCache.noteReads();
    errorService.report({ error });
    this.wait();
  }

  override componentWillUnmount() {
    clearTimeout(this.timer);
  }

  /** What failed for its code alone comes by itself once the line is back. */
  wait = () => {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => void refetchScreens()?.then(this.draw, this.wait), PAUSE);
  };

  draw = () => {
    clearTimeout(this.timer);
    retryScreens();
    this.setState({ error: undefined, isReading: false });
  };

  /** Drawn from the same answers, it would only break again. */
  retry = async () => {
    if (!isCodeMissing(this.state.error)) {
      this.setState({ isReading: true });
      await readPageAnew(this.getReads?.() ?? []);
    }
    this.draw();
  };

  override render() {
    const { error, isReading } = this.state;
    if (!error) return <Suspense fallback={<Waiting />}>{this.props.children}</Suspense>;
    return (
      <>
        {this.props.header}
        {isReading ? (
          <Waiting />
        ) : (
          <Apology
            hint={isCodeMissing(error) ? undefined : translator.t('common:try_later')}
            onRetry={() => void this.retry()}
          />
        )}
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

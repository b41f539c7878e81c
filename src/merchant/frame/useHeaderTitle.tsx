import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { HeaderTitle } from './HeaderTitle';

interface SmallTitleProps {
  /** A text or its key. */
  title: string;
  fade: SharedValue<number>;
  action?: () => void;
}

function SmallTitle({ title, fade, action }: SmallTitleProps) {
  const { t } = useTranslation();
  const style = useAnimatedStyle(() => ({
    opacity: fade.get(),
    display: fade.get() === 0 ? 'none' : 'flex',
  }));
  return (
    <Animated.View style={style}>
      <TouchableOpacity disabled={!action} onPress={action}>
        <HStack gap={5}>
          <HeaderTitle role="none">{t(title)}</HeaderTitle>
          {action ? <Icon name="chevron-down-outline" size={18} color={colors.black} /> : null}
        </HStack>
      </TouchableOpacity>
    </Animated.View>
  );
}

function Bar({ fade }: { fade: SharedValue<number> }) {
  const style = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(fade.get(), [0, 1], [colors.gray100, colors.white]),
  }));
  return <Animated.View style={[StyleSheet.absoluteFill, style]} />;
}

/** Until the large title has been measured. */
const USUAL_HEIGHT = 50;

/**
 * Puts a small copy of a page's title into its header; it fades in once the large one has scrolled away.
 * With an action it is a button, like the large one.
 */
export function useHeaderTitle(title = '', action?: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const fade = useSharedValue(0);
  const threshold = useSharedValue(USUAL_HEIGHT);
  const latest = useRef(action);
  useEffect(() => {
    latest.current = action;
  });
  const hasAction = Boolean(action);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => (
        <SmallTitle
          title={title}
          fade={fade}
          action={hasAction ? () => latest.current?.() : undefined}
        />
      ),
      headerBackground: () => <Bar fade={fade} />,
    });
  }, [navigation, title, fade, hasAction]);

  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    fade.set(withTiming(contentOffset.y > threshold.get() ? 1 : 0));
  });
  return {
    setHeaderHeight: (height: number) => threshold.set(height),
    scrollHandler,
  };
}

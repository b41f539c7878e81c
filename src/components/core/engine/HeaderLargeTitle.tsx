import { useEffect, useRef, type ReactElement } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { useBranding } from '@/theme/theme';
import { useScreenContext } from './ScreenProvider';

interface HeaderLargeTitleProps {
  /** A text is translated; an element is drawn as it comes. */
  title?: string | ReactElement;
  description?: string;
  style?: StyleProp<ViewStyle>;
  titleColor?: string;
  /** Told where the title ends within the screen's content. */
  onHeaderHeight?: (height: number) => void;
}

/** The screen's title, large above its content; only in designs of the type "lumen". */
export function HeaderLargeTitle(props: HeaderLargeTitleProps) {
  const { branding } = useBranding();
  return branding.settings?.header_type === 'lumen' ? <LargeTitle {...props} /> : null;
}

function LargeTitle({
  title,
  description,
  style,
  titleColor,
  onHeaderHeight,
}: HeaderLargeTitleProps) {
  const { t } = useTranslation();
  const [{ scrollViewRef, flatListRef }, set] = useScreenContext();
  const group = useRef<ViewInstance>(null);
  useEffect(() => set({ largeTitle: title, isLargeTitle: true }), [set, title]);

  const report = (height: number) => {
    set({ largeTitleHeight: height });
    onHeaderHeight?.(height);
  };
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const body = scrollViewRef.current ?? flatListRef.current?.getNativeScrollRef();
    const content = body?.getInnerViewRef?.(); // a list within a list has none
    if (!content) report(layout.height);
    else
      group.current?.measureLayout(content, (_x, y, _width, height) =>
        report(y + height || layout.height),
      );
  };

  return (
    <View style={[styles.block, style]}>
      <View ref={group} style={styles.group} onLayout={measure}>
        {title === undefined || typeof title === 'object' ? (
          title
        ) : (
          <Typography fontWeight={600} fontSize={24} color={titleColor} accessibilityRole="header">
            {t(title)}
          </Typography>
        )}
        {description ? <Typography color={colors.gray700}>{description}</Typography> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { zIndex: -1, gap: 4, marginBottom: 20, paddingHorizontal: 16 },
  group: { gap: 4 },
});

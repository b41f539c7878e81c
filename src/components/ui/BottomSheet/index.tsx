import {
  BottomSheetBackdrop,
  BottomSheetModal,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet';
import { memo, useMemo, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { sheetMotion } from '@/platform/sheetMotion';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { SheetScrollView } from '../SheetScrollView';
import { useSlot } from '../slot';
import { SheetHeader } from './SheetHeader';
import { usePresentation, type BottomSheetRef, type SheetEvents } from './usePresentation';

export type { BottomSheetRef };

export interface BottomSheetProps
  extends
    Omit<
      BottomSheetModalProps,
      'children' | 'snapPoints' | 'accessibilityLabel' | keyof SheetEvents
    >,
    SheetEvents {
  ref?: Ref<BottomSheetRef>;
  children?: ReactNode;
  /** Gives the sheet a header with a close button. */
  title?: string;
  /** What a screen reader calls a sheet whose title or first words don't say enough. */
  accessibilityLabel?: string;
  headerLeft?: ReactNode;
  /** Heights such as "90%" or 320. With an empty list the sheet is as tall as its content. */
  snapPoints?: (string | number)[];
  /** The content is a `SheetScrollView` or a list of the sheet package, and tells its height by itself. */
  hasScroller?: boolean;
  enableBackdropToClose?: boolean;
  onPressBackDrop?: () => void;
}

const SNAP_POINTS = ['50%', '80%', '90%'];
const DRAG: [number, number] = [-10, 10];

const Background = ({ style }: BottomSheetBackgroundProps) => <View style={style} />;

/**
 * A sheet that rises from the bottom edge, opened and closed through its handle.
 * What it doesn't know goes to the sheet package, and wins over the kit's own settings.
 */
export const BottomSheet = memo(function BottomSheet({
  ref,
  children,
  title,
  accessibilityLabel,
  headerLeft,
  snapPoints = SNAP_POINTS,
  hasScroller = false,
  enableBackdropToClose = true,
  onPressBackDrop,
  onAnimate,
  onChange,
  onDismiss,
  onClose,
  ...rest
}: BottomSheetProps) {
  const { theme } = useTheme();
  const { height } = useWindowDimensions();
  // A sheet that neither a press beside it nor a pull closes waits for its own buttons.
  const isClosable = enableBackdropToClose || rest.enablePanDownToClose !== false;
  const { sheet, SheetLayer, events } = usePresentation(
    ref,
    { onAnimate, onChange, onDismiss, onClose },
    { isClosable, label: accessibilityLabel },
  );

  const header = useSlot(title ? <SheetHeader title={title} headerLeft={headerLeft} /> : null);
  const Header = useMemo(() => () => header, [header]);
  const [Backdrop] = useState(() => (props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior={enableBackdropToClose ? 'close' : 'none'}
      onPress={onPressBackDrop}
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      style={[props.style, styles.backdrop]}
    />
  ));

  const content = useSlot(children);
  const isAsTallAsContent = snapPoints.length === 0;
  return (
    <BottomSheetModal
      ref={sheet}
      containerComponent={SheetLayer}
      backdropComponent={Backdrop}
      snapPoints={snapPoints}
      enableDynamicSizing={isAsTallAsContent}
      handleComponent={title ? Header : null}
      backgroundComponent={Background}
      backgroundStyle={[
        styles.background,
        {
          backgroundColor: theme.background || colors.white,
          borderTopStartRadius: theme.border_radius || 8,
          borderTopEndRadius: theme.border_radius || 8,
        },
      ]}
      maxDynamicContentSize={height * 0.9}
      stackBehavior="push"
      animationConfigs={sheetMotion}
      keyboardBlurBehavior="restore"
      // A finger that sets out sideways belongs to what lies in the sheet: a row of pictures, a slider.
      activeOffsetY={DRAG}
      failOffsetX={DRAG}
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      {...rest}
      {...events}
    >
      {isAsTallAsContent && !hasScroller ? <SheetScrollView>{content}</SheetScrollView> : content}
    </BottomSheetModal>
  );
});

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 1)' },
  background: {},
});

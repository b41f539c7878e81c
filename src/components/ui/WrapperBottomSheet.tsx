import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { SheetScrollView } from './SheetScrollView';
import { useNiceBottomSheet } from './useNiceBottomSheet';

interface WrapperBottomSheetProps extends Omit<BottomSheetProps, 'ref'> {
  containerStyle?: StyleProp<ViewStyle>;
  /** Once the sheet has gone; takes the place of the modal's removal. */
  onClosed?: () => void;
}

/** The sheet of a managed modal, as tall as its content. */
export function WrapperBottomSheet({
  children,
  containerStyle,
  onClosed,
  ...props
}: WrapperBottomSheetProps) {
  const { bottomSheetRef, onDismiss } = useNiceBottomSheet(onClosed);
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet
      ref={bottomSheetRef}
      snapPoints={[]}
      hasScroller
      enableDynamicSizing
      onClose={onDismiss}
      onDismiss={onDismiss}
      {...props}
    >
      <SheetScrollView
        contentContainerStyle={StyleSheet.flatten([
          styles.content,
          { paddingBottom: bottom || 16 },
          props.enableDynamicSizing === false && styles.fill,
          containerStyle,
        ])}
      >
        {children}
      </SheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 24 },
  fill: { flexGrow: 1 },
});

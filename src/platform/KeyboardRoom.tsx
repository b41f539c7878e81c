import { Fragment, useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, Platform, StyleSheet, View, type ScrollViewProps } from 'react-native';

/** For a scroll view in a `KeyboardRoom`. */
export const keyboardAware: ScrollViewProps = {
  automaticallyAdjustKeyboardInsets: true, // iOS alone does
  keyboardShouldPersistTaps: 'handled',
};

/** On Android the keyboard lies over the window. A scroll view that gets shorter moves to the field in use. */
function AboveKeyboard({ children }: { children: ReactNode }) {
  const room = useRef<View>(null);
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates: { screenY } }) =>
        room.current?.measure((_x, _y, _width, height, _pageX, top) =>
          setCovered(Math.max(0, top + height - screenY)),
        ),
      ),
      Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return (
    <View ref={room} collapsable={false} style={[styles.room, { paddingBottom: covered }]}>
      {children}
    </View>
  );
}

/** Stands around a scroll view, and keeps the field that people type in above the keyboard. */
export const KeyboardRoom = Platform.OS === 'android' ? AboveKeyboard : Fragment;

/** The same around a web view, which makes that room itself from Android 10 on. */
export const PageKeyboardRoom =
  Platform.OS === 'android' && Platform.Version < 29 ? AboveKeyboard : Fragment;

const styles = StyleSheet.create({ room: { flex: 1 } });

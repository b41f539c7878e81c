import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBottomInset } from '@/components/tabBar/useBottomInset';
import { PageKeyboardRoom } from '@/platform/KeyboardRoom';

/** Around a web page that fills its screen: its foot, where chats have their field, can be pressed. */
export const WebPageRoom = ({ children }: { children: ReactNode }) => (
  <View style={[styles.room, { paddingBottom: useBottomInset() }]}>
    <PageKeyboardRoom>{children}</PageKeyboardRoom>
  </View>
);

const styles = StyleSheet.create({ room: { flex: 1 } });

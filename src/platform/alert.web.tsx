import {
  Modal,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  useColorScheme,
  View,
  type AlertButton,
  type AlertOptions,
} from 'react-native';
import { create } from 'zustand';
import type { alert as phone, AlertHost as phoneHost } from './alert';
import { useLayer } from './layer';

interface Dialog {
  title: string;
  message?: string;
  buttons: AlertButton[];
  options?: AlertOptions;
}

const useDialogs = create<Dialog[]>(() => []);

export const alert: typeof phone = (title, message, buttons, options) => {
  const dialog = { title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }], options };
  useDialogs.setState((open) => [...open, dialog], true);
};

/** One dialog at a time, the newest first. */
export const AlertHost: typeof phoneHost = () => {
  const dialog = useDialogs().at(-1);
  if (!dialog) return null;
  const close = () => useDialogs.setState((open) => open.filter((other) => other !== dialog), true);
  return (
    <Modal transparent visible animationType="none">
      <AlertDialog key={useDialogs.getState().length} dialog={dialog} close={close} />
    </Modal>
  );
};

function AlertDialog({ dialog, close }: { dialog: Dialog; close: () => void }) {
  const { title, message, buttons, options } = dialog;
  const colors = useColorScheme() === 'dark' ? DARK : LIGHT;
  const press = (button?: AlertButton) => {
    close();
    button?.onPress?.();
  };
  // As on phones, Escape answers only where a dialog may be left without an answer, or can be cancelled.
  const cancel = buttons.find(({ style }) => style === 'cancel');
  const leave = () => {
    if (options?.cancelable) {
      close();
      options.onDismiss?.();
    } else if (cancel || buttons.length === 1) press(cancel ?? buttons[0]);
  };
  const layer = useLayer({ isOpen: true, onClose: leave });
  const isColumn = buttons.length > 2;

  return (
    <View {...layer} role="alertdialog" style={styles.backdrop}>
      <View style={[styles.card, { backgroundColor: colors.card }]}>
        <ScrollView contentContainerStyle={styles.texts}>
          <Text role="heading" style={[styles.title, { color: colors.text }]}>
            {title}
          </Text>
          {message ? <Text style={[styles.message, { color: colors.text }]}>{message}</Text> : null}
        </ScrollView>
        <View style={isColumn ? undefined : styles.row}>
          {buttons.map((button, index) => (
            <Pressable
              key={index}
              role="button"
              onPress={() => press(button)}
              style={({ pressed }) => [
                styles.button,
                !isColumn && styles.share,
                { borderColor: colors.line, opacity: pressed ? 0.5 : 1 },
                !isColumn && index > 0 && styles.beside,
              ]}
            >
              <Text
                style={[
                  styles.label,
                  { color: button.style === 'destructive' ? colors.danger : colors.action },
                  button.style === 'cancel' && styles.strong,
                ]}
              >
                {button.text ?? 'OK'}
              </Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  );
}

const LIGHT = {
  card: '#FFFFFF',
  text: '#1C1C1E',
  line: '#DDDDE3',
  action: '#0B74E5',
  danger: '#D93843',
};
const DARK = {
  card: '#2C2C2E',
  text: '#FFFFFF',
  line: '#48484A',
  action: '#5CB3FF',
  danger: '#FF707A',
};

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  card: { width: '100%', maxWidth: 300, maxHeight: '100%', borderRadius: 14, overflow: 'hidden' },
  texts: { padding: 20, gap: 8 },
  title: { fontSize: 17, fontWeight: '600', textAlign: 'center' },
  message: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  row: { flexDirection: 'row' },
  button: {
    minHeight: 48,
    padding: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
  },
  share: { flex: 1 },
  beside: { borderStartWidth: 1 },
  label: { fontSize: 16, textAlign: 'center' },
  strong: { fontWeight: '600' },
});

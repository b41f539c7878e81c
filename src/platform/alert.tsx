import type { ReactNode } from 'react';
import { Alert, type AlertButton, type AlertOptions } from 'react-native';

/** The system's own dialog: a question that must be answered before anything else. */
export const alert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => Alert.alert(title, message, buttons, options);

/** Draws the dialogs where the system has none; mounted once, after everything else. */
export function AlertHost(): ReactNode {
  return null;
}

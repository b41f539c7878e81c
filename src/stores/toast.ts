export type ToastVariant = 'info' | 'success' | 'warning' | 'danger' | 'toast';

export interface ToastOptions {
  message: string;
  variant?: ToastVariant;
  /** Milliseconds until the toast closes by itself; by default as long as its message takes to read. */
  duration?: number;
  /** A white card with coloured text. */
  light?: boolean;
  /** Distance of the first toast from the top of its host. */
  topOffset?: number;
}

interface ToastHost {
  show(options: ToastOptions): void;
  close(): void;
}

const hosts: ToastHost[] = [];

/** Makes a host the newest one; returns what takes it away again. */
export function mountToastHost(host: ToastHost) {
  hosts.push(host);
  return () => void hosts.splice(hosts.indexOf(host), 1);
}

/** Short messages for people, from anywhere; they show in the newest host on screen. */
export const toast = {
  show: (options: ToastOptions) => hosts.at(-1)?.show(options),
  close: () => hosts.at(-1)?.close(),
};

import { createHandle } from './createHandle';

export type ToastOptions = {
  type?: 'info' | 'warning' | 'error' | 'success';
  title?: string;
  message?: string;
  /** How long the toast stays after sliding in, in milliseconds. Defaults to 2000. */
  timeToDismiss?: number;
  /** The text of a vaguer error that this toast makes redundant. That one goes, whether visible or queued. */
  replaces?: string | readonly string[];
};

export type ToastHandle = { show: (options: ToastOptions) => void; hide: () => void };

const layer = createHandle<ToastHandle>();

/** Shows a toast from anywhere; it is dropped if no provider is mounted. An error stays for its full duration. */
export const Toast: ToastHandle = {
  show: (options) => layer.current()?.show(options),
  hide: () => layer.current()?.hide(),
};

/** The provider that registered last renders the toasts. When it unregisters, the previous one takes over. */
export const registerToastLayer = layer.register;

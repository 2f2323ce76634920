import { createHandle } from './createHandle';

export type ToastOptions = {
  type?: 'info' | 'warning' | 'error' | 'success';
  title?: string;
  message?: string;
  /** Milliseconds that the toast stays once it has slid in; 2000 unless given. */
  timeToDismiss?: number;
};

export type ToastHandle = { show: (options: ToastOptions) => void; hide: () => void };

const layer = createHandle<ToastHandle>();

/** Shows a short notice from anywhere; it is dropped while no provider is mounted. An error gets its full time. */
export const Toast: ToastHandle = {
  show: (options) => layer.current()?.show(options),
  hide: () => layer.current()?.hide(),
};

/** The provider that registered last renders the toasts. When it unregisters, the previous one takes over. */
export const registerToastLayer = layer.register;

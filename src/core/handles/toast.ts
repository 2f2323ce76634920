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

/** Shows a short notice from anywhere. Before the first screen there is nowhere to show it, and it is dropped. */
export const Toast: ToastHandle = {
  show: (options) => layer.current()?.show(options),
  hide: () => layer.current()?.hide(),
};

/** A toast layer offers itself while it is mounted; the one mounted last draws, and the former one takes over after it. */
export const registerToastLayer = layer.register;

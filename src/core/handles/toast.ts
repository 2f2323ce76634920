export type ToastOptions = {
  type?: 'info' | 'warning' | 'error' | 'success';
  title?: string;
  message?: string;
  /** Milliseconds that the toast stays once it has slid in; 2000 unless given. */
  timeToDismiss?: number;
};

export type ToastHandle = { show: (options: ToastOptions) => void; hide: () => void };

const layers: ToastHandle[] = [];

/** Shows a short notice from anywhere. Before the first screen there is nowhere to show it, and it is dropped. */
export const Toast: ToastHandle = {
  show: (options) => layers.at(-1)?.show(options),
  hide: () => layers.at(-1)?.hide(),
};

/** A toast layer offers itself while it is mounted; the one mounted last draws, and the former one takes over after it. */
export function registerToastLayer(layer: ToastHandle): () => void {
  layers.push(layer);
  return () => {
    const index = layers.indexOf(layer);
    if (index >= 0) layers.splice(index, 1);
  };
}

import { createHandle } from './createHandle';

export type DialogButton = {
  text: string;
  /** The back action triggers the `cancel` button. */
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type DialogRequest = { title: string; message?: string; buttons: readonly DialogButton[] };

const presenter = createHandle<(request: DialogRequest) => void>();

/** Shows a modal dialog. Every button closes it. */
export const Dialog = { show: (request: DialogRequest) => presenter.current()?.(request) };

export const registerDialogPresenter = presenter.register;

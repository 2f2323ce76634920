import { createHandle } from './createHandle';

export type DialogButton = {
  text: string;
  /** A cancelling button also answers the back action. */
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type DialogRequest = { title: string; message?: string; buttons: readonly DialogButton[] };

const presenter = createHandle<(request: DialogRequest) => void>();

/** Asks the user something that must be answered before anything else. Every button closes the dialog. */
export const Dialog = { show: (request: DialogRequest) => presenter.current()?.(request) };

export const registerDialogPresenter = presenter.register;

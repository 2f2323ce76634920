export type DialogButton = {
  text: string;
  /** A cancelling button also answers the back action. */
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type DialogRequest = { title: string; message?: string; buttons: readonly DialogButton[] };

type Presenter = (request: DialogRequest) => void;

let presenter: Presenter | undefined;

/** Asks the user something that must be answered before anything else. Every button closes the dialog. */
export const Dialog = { show: (request: DialogRequest) => presenter?.(request) };

export function registerDialogPresenter(next: Presenter): () => void {
  presenter = next;
  return () => {
    if (presenter === next) presenter = undefined;
  };
}

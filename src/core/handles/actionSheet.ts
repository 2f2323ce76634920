import type { ReactNode } from 'react';

export type ActionSheetRequest = {
  /** The sheet's content, made with the function that closes it. */
  children?: (close: () => void) => ReactNode;
  /** Runs when the sheet is closed from within or by its backdrop, before it leaves. */
  onClose?: () => void;
  /** Runs once the sheet is gone, whatever took it away. */
  onGone?: () => void;
};

type Presenter = (request: ActionSheetRequest) => void;

const presenters: Presenter[] = [];

/** Opens the app's one action sheet. While one is open, the new request takes its place. */
export function presentActionSheet(request: ActionSheetRequest): void {
  presenters.at(-1)?.(request);
}

/** For whoever can show a sheet above every screen. */
export function registerActionSheetPresenter(presenter: Presenter): () => void {
  presenters.push(presenter);
  return () => {
    const index = presenters.indexOf(presenter);
    if (index >= 0) presenters.splice(index, 1);
  };
}

import type { ReactNode } from 'react';
import { createHandle } from './createHandle';

export type ActionSheetRequest = {
  /** The sheet's content, made with the function that closes it. */
  children?: (close: () => void) => ReactNode;
  /** Runs when the sheet is closed from within or by its backdrop, before it leaves. */
  onClose?: () => void;
  /** Runs once the sheet is gone, whatever took it away. */
  onDismissed?: () => void;
};

const presenter = createHandle<(request: ActionSheetRequest) => void>();

/** Opens the app's one action sheet. While one is open, the new request takes its place. */
export function presentActionSheet(request: ActionSheetRequest): void {
  presenter.current()?.(request);
}

/** For whoever can show a sheet above every screen. */
export const registerActionSheetPresenter = presenter.register;

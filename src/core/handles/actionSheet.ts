import type { ReactNode } from 'react';
import { createHandle } from './createHandle';

export type ActionSheetRequest = {
  /** Renders the sheet's content, given a function that closes the sheet. */
  children?: (close: () => void) => ReactNode;
  /** Called when the content or the backdrop closes the sheet, before the exit animation. */
  onClose?: () => void;
  /** Called once the sheet has been removed, for whatever reason. */
  onDismissed?: () => void;
};

const presenter = createHandle<(request: ActionSheetRequest) => void>();

/** Opens the app's action sheet, replacing any that is already open. */
export function presentActionSheet(request: ActionSheetRequest): void {
  presenter.current()?.(request);
}

/** Called by the component that renders the action sheet. */
export const registerActionSheetPresenter = presenter.register;

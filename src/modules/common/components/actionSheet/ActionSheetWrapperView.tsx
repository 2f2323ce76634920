import { useEffect, useRef, type ReactNode } from 'react';
import { presentActionSheet } from '@/core/handles/actionSheet';

type Props = {
  isVisible?: boolean;
  children?: (close: () => void) => ReactNode;
  /** Runs once for each sheet that was shown, however it went away: the place to clear the visible flag. */
  onClose?: () => void;
};

/** Opens the action sheet while its flag is set and keeps the sheet's content up to date. Draws nothing in place. */
export function ActionSheetWrapperView({ isVisible = false, children, onClose }: Props) {
  const shown = useRef<ShownSheet>(undefined);

  useEffect(() => {
    if (!isVisible) {
      shown.current = undefined;
      return;
    }
    shown.current ??= new ShownSheet();
    if (shown.current.isClosed) return;
    shown.current.tell = onClose;
    presentActionSheet({ children, onClose: shown.current.close, onDismissed: shown.current.close });
  }, [isVisible, children, onClose]);

  return null;
}

/** Tells its owner once that it is closed, though closing and leaving both report it. */
class ShownSheet {
  tell: (() => void) | undefined;
  isClosed = false;

  readonly close = () => {
    if (this.isClosed) return;
    this.isClosed = true;
    this.tell?.();
  };
}

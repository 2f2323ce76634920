import { useEffect, useRef, type ReactNode } from 'react';
import { presentActionSheet } from '@/core/handles/actionSheet';

type Props = {
  isVisible?: boolean;
  children?: (close: () => void) => ReactNode;
  /** Called once per presentation, however the sheet was dismissed. Reset `isVisible` here. */
  onClose?: () => void;
};

/** Presents the action sheet while `isVisible` is set and keeps its content up to date. Renders nothing itself. */
export function ActionSheetWrapperView({ isVisible = false, children, onClose }: Props) {
  const presentation = useRef<Presentation>(undefined);

  useEffect(() => {
    if (!isVisible) {
      presentation.current = undefined;
      return;
    }
    presentation.current ??= new Presentation();
    if (presentation.current.isClosed) return;
    presentation.current.onClose = onClose;
    presentActionSheet({ children, onClose: presentation.current.close, onDismissed: presentation.current.close });
  }, [isVisible, children, onClose]);

  return null;
}

/** One presentation of the sheet. Calls `onClose` only once, although closing and unmounting both report it. */
class Presentation {
  onClose: (() => void) | undefined;
  isClosed = false;

  readonly close = () => {
    if (this.isClosed) return;
    this.isClosed = true;
    this.onClose?.();
  };
}

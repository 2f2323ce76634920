/*
 * Connects the document selectors of `Media` to `usePicker`, which supplies the loading state and
 * the handler that starts a selection.
 */
import type { DocumentSelectionOptions } from './DocumentSelection';
import { Media } from './Media';
import type { DocumentErrorKey } from './selectionResult';
import { usePicker, type SelectionCallbacks } from './usePicker';

type Settings = SelectionCallbacks<DocumentErrorKey> & {
  selector: 'selectPdf' | 'linkAppSelector';
  options?: Pick<DocumentSelectionOptions, 'accepts' | 'maxSize'>;
};

type Request = Pick<DocumentSelectionOptions, 'onSelectDocument'>;

/** Lets the user pick a document, and uploads it. */
export function useDocumentSelection({ selector, options, ...callbacks }: Settings) {
  // Later spreads win: the request of a single call goes over the hook's options, and `isObsolete`
  // comes last so that neither can replace it.
  const { isLoading, start } = usePicker(
    (isObsolete, request?: Request) => Media[selector]({ ...options, ...request, isObsolete }),
    callbacks,
  );
  return { isDocumentSelectionLoading: isLoading, handleDocumentSelection: start };
}

import { useLinkEditorContext } from '../../LinkEditorProvider';
import { ConflictGuard } from '../conflicts/ConflictGuard';
import type { PanelProps } from '../PanelProps';
import { ActiveExpressLink } from './ActiveExpressLink';
import { InactiveExpressLink } from './InactiveExpressLink';
import { hasRedirect } from './redirectRules';

/** The "Redirect" tab: sends all visitors of the page straight to this link for a while. */
export function ExpressLinkPanel(props: PanelProps) {
  const { modifiers } = useLinkEditorContext().link;
  return (
    <ConflictGuard {...props}>
      {hasRedirect(modifiers) ? <ActiveExpressLink redirect={modifiers} /> : <InactiveExpressLink />}
    </ConflictGuard>
  );
}

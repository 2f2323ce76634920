import { useState } from 'react';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { ConflictGuard } from '../conflicts/ConflictGuard';
import type { PanelProps } from '../PanelProps';
import { ActiveExpressLink } from './ActiveExpressLink';
import { InactiveExpressLink } from './InactiveExpressLink';
import { hasRedirect } from './redirectRules';

/** The "Redirect" tab: sends all visitors of the page straight to this link for a while. */
export function ExpressLinkPanel(props: PanelProps) {
  const { modifiers } = useLinkEditorContext().link;
  // Renders the guard again when the redirect expires: from then on, another one blocks this tab.
  const [, setHasExpired] = useState(false);
  return (
    <ConflictGuard {...props}>
      {hasRedirect(modifiers) ? (
        <ActiveExpressLink redirect={modifiers} onEndTime={setHasExpired} />
      ) : (
        <InactiveExpressLink />
      )}
    </ConflictGuard>
  );
}

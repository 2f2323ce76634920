import type { PropsWithChildren } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { assertUnreachable } from '@/core/assertUnreachable';
import { useTranslation } from '@/i18n/useTranslation';
import { ModifierConfigOverlay } from '@/modules/common';
import { shownLinks } from '@/modules/links/shared/cache/shownLinks';
import { useCachedLinkList } from '@/modules/links/shared/cache/useCachedLinkList';
import { LinkConfig } from '@/modules/links/shared/constants';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import type { PanelProps } from '../PanelProps';
import { DEFAULT_BUTTON } from '../priority/priorityRules';
import { disableRedirect } from '../redirect/redirectRules';
import { disableSchedule } from '../schedule/scheduleRules';
import { findConflict, type Conflict } from './findConflict';
import { useSetGuardedModifiers } from './useSetGuardedModifiers';

type Props = PropsWithChildren<Pick<PanelProps, 'activeConfig' | 'setActiveConfig'>>;

const textKeys = {
  otherActiveExpressLink: [
    'ExpressLink:overlay.otherActiveExpressLink.message',
    'ExpressLink:overlay.otherActiveExpressLink.ctaLabel',
  ],
  gatedLink: ['ExpressLink:overlay.gatedLink.message', 'ExpressLink:overlay.gatedLink.ctaLabel'],
  scheduledLink: ['ExpressLink:overlay.scheduledLink.message', 'ExpressLink:overlay.scheduledLink.ctaLabel'],
  redirectBlocksSchedule: ['ConfigPanel:SCHEDULED_LINK.overlay.message', 'ConfigPanel:SCHEDULED_LINK.overlay.ctaLabel'],
  redirectBlocksLock: ['ConfigPanel:GATED_LINK.overlay.message', 'ConfigPanel:GATED_LINK.overlay.ctaLabel'],
  otherPriorityLink: ['ConfigPanel:PRIORITY_LINK.message', 'ConfigPanel:PRIORITY_LINK.makePriority'],
} as const satisfies Record<Conflict['kind'], unknown>;

/** Renders a panel's controls or, while another setting blocks them, a notice with a button that resolves it. */
export function ConflictGuard({ activeConfig, setActiveConfig, children }: Props) {
  const { t } = useTranslation();
  const { link } = useLinkEditorContext();
  const setLinkModifiers = useSetGuardedModifiers();
  const loadedLinks = shownLinks(useCachedLinkList()?.items ?? [], LinkStatus.Active);
  const conflict = findConflict(activeConfig, link, loadedLinks);
  if (!conflict) return children;

  function resolve(current: Conflict) {
    switch (current.kind) {
      case 'gatedLink':
        return setActiveConfig(LinkConfig.gatedLink);
      case 'scheduledLink':
        return setLinkModifiers(disableSchedule);
      case 'redirectBlocksSchedule':
      case 'redirectBlocksLock':
        return setLinkModifiers(disableRedirect);
      case 'otherActiveExpressLink':
        return setLinkModifiers({ ...disableRedirect, id: current.otherLinkId });
      case 'otherPriorityLink':
        void setLinkModifiers({ id: current.otherLinkId, modifiers: { animation: null } });
        return setLinkModifiers({
          modifiers: { animation: DEFAULT_BUTTON },
          eventAttributes: { changeType: 'Enabled', linkModifier: 'Prioritise' },
        });
      default:
        return assertUnreachable(current);
    }
  }

  const [message, buttonText] = textKeys[conflict.kind];
  return (
    <ModifierConfigOverlay
      description={t(message)}
      buttonText={t(buttonText)}
      testID={conflict.kind === 'otherPriorityLink' ? 'makePriority' : undefined}
      onPressButton={() => void resolve(conflict)}
    />
  );
}

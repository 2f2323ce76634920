/*
 * Decides whether a panel's controls may be used and offers a way out if not. findConflict
 * compares the edited link with the loaded ones. The kind it returns selects the notice's texts
 * and, on a press, the change that resolves it. Changes go through useSetGuardedModifiers, and the
 * guard keeps no record of its own: the notice goes when the links no longer conflict.
 */
import type { PropsWithChildren } from 'react';
import { assertUnreachable } from '@/core/assertUnreachable';
import { useTranslation } from '@/i18n/useTranslation';
import { ModifierConfigOverlay, SectionFrame, usePressHoldOnChange } from '@/modules/common';
import { LinkConfig } from '@/modules/links/shared/constants';
import { useActiveLinks } from '@/modules/links/shared/loading/useActiveLinks';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import type { PanelProps } from '../PanelProps';
import { DEFAULT_BUTTON } from '../priority/priorityRules';
import { disableRedirect } from '../redirect/redirectRules';
import { disableSchedule } from '../schedule/scheduleRules';
import { findConflict, hasExclusiveSetting, isExclusive, type Conflict } from './findConflict';
import { useSetGuardedModifiers, type GuardedChange } from './useSetGuardedModifiers';

type Props = PropsWithChildren<Pick<PanelProps, 'activeConfig' | 'setActiveConfig'>>;

/**
 * For each kind, the message comes first and the button's label second; the rendering below relies
 * on that order. The satisfies clause makes a kind without texts a type error.
 */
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

/**
 * One shared array, so the hook gets the same reference on each render instead of a new empty
 * array.
 */
const none: readonly number[] = [];

/**
 * Renders a panel's controls or, while another setting blocks them, a notice with a button that resolves it. If that
 * could be any link's setting, all links are loaded first.
 */
export function ConflictGuard({ activeConfig, setActiveConfig, children }: Props) {
  const { t } = useTranslation();
  const { link } = useLinkEditorContext();
  const setLinkModifiers = useSetGuardedModifiers();
  // For the redirect and priority tabs, undefined asks for all links. The lock and schedule tabs
  // are judged by the edited link alone, so they ask for none.
  const { links, isLoading, hasFailed, retry } = useActiveLinks(isExclusive(activeConfig) ? undefined : none);
  const conflict = findConflict(activeConfig, link, links);
  // A link whose own redirect is running can be edited while the others still load. A conflict
  // that is already found has to wait, though: its list of other links may be incomplete, and the
  // button would clear only part of them.
  const needsAllLinks = conflict !== undefined || !hasExclusiveSetting(activeConfig, link);
  // The button that resolves a conflict gives way to one that enables the setting.
  usePressHoldOnChange(conflict?.kind);

  // Sends the same change to each id: for [4, 7], two saves start together. The id is spread last,
  // so it replaces any that the change might carry.
  async function clearOthers(ids: readonly number[], change: GuardedChange) {
    await Promise.all(ids.map((id) => setLinkModifiers({ ...change, id })));
    // While the archive is the cached list, the others are copies, which don't follow the change.
    retry();
  }

  // Most kinds are resolved by a save. A lock is not removed here: the user is taken to the lock
  // tab instead. For a priority, clearing the others is started before the link's own change and
  // not awaited, so that both are under way after one press. The default branch makes an unhandled
  // kind a type error.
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
        return clearOthers(current.otherLinkIds, disableRedirect);
      case 'otherPriorityLink':
        void clearOthers(current.otherLinkIds, { modifiers: { animation: null } });
        return setLinkModifiers({
          modifiers: { animation: DEFAULT_BUTTON },
          eventAttributes: { changeType: 'Enabled', linkModifier: 'Prioritise' },
        });
      default:
        return assertUnreachable(current);
    }
  }

  // Loading and failure count only when the answer depends on the other links, so they can't hide
  // controls that are usable without them.
  return (
    <SectionFrame
      isTransparent
      isLoading={needsAllLinks && isLoading}
      hasFailed={needsAllLinks && hasFailed}
      errorText={t('LinksList:error.subTitle')}
      onRetry={retry}
    >
      {conflict ? (
        <ModifierConfigOverlay
          description={t(textKeys[conflict.kind][0])}
          buttonText={t(textKeys[conflict.kind][1])}
          testID={conflict.kind === 'otherPriorityLink' ? 'makePriority' : undefined}
          onPressButton={() => void resolve(conflict)}
        />
      ) : (
        children
      )}
    </SectionFrame>
  );
}

import { LinkType } from '@/modules/links/shared/constants';
import { useTrackLinkEvent } from '@/modules/links/shared/events/useTrackLinkEvent';
import type { LinkMember } from '@/modules/links/shared/Link';

/** The menu, its sheet and the move screen report under the name of the button that they replace. */
export const useTrackAction = ({ id, type }: Pick<LinkMember, 'id' | 'type'>) =>
  useTrackLinkEvent('CollectionStateIcon', id, type ?? LinkType.Classic).trackInteraction;

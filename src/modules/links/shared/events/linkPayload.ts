/*
 * Turns a link into the flat record that analytics events carry, translating enum values to the
 * wording of the event schema through lookup tables. It reads nothing but the link it is given, so
 * a caller with a fresher position or a known parent must put them on the link first.
 */
import { LinkEmbedOptions, LinkStatus, VisualLinkPreviewLayoutOption } from '@/api/generated/enumerations';
import { withoutContact } from '@/core/urls';
import type { LinkPayload } from '@/eventTracking/schemaEvents';
import type { LinkMember } from '../Link';
import { embedOptionOf } from '../rules/linkRules';

/**
 * Partial on purpose of the lookup: a status without an entry, such as a draft, is reported as
 * undefined.
 */
const statuses: Partial<Record<LinkStatus, LinkPayload['status']>> = {
  [LinkStatus.Active]: 'Active',
  [LinkStatus.Archived]: 'Archived',
  [LinkStatus.PermanentlyArchived]: 'Permanently Archived',
};

/**
 * A full `Record`, so a new embed option fails type checking until it gets a behaviour here.
 */
const behaviours: Record<LinkEmbedOptions, LinkPayload['linkInteractionBehaviour']> = {
  [LinkEmbedOptions.EmbedChannel]: 'Embedded',
  [LinkEmbedOptions.EmbedChat]: 'Embedded',
  [LinkEmbedOptions.EmbedEverything]: 'Embedded',
  [LinkEmbedOptions.EmbedLatest]: 'Embedded',
  [LinkEmbedOptions.EmbedPreview]: 'Embedded',
  [LinkEmbedOptions.EmbedVideo]: 'Embedded',
  [LinkEmbedOptions.LinkLatest]: 'No Interaction',
  [LinkEmbedOptions.LinkMatches]: 'No Interaction',
  [LinkEmbedOptions.LinkOff]: 'Outbound Link',
};

export const getLinkStatus = (status: LinkStatus | null | undefined) => (status ? statuses[status] : undefined);

/**
 * No embed option means no behaviour, which differs from the reported value 'No Interaction'.
 */
export const getLinkBehavior = (embedOption: LinkEmbedOptions | null | undefined) =>
  embedOption ? behaviours[embedOption] : undefined;

type LinkWithParent = LinkMember & {
  /** The id of the link's collection, if the caller knows it. */
  parent?: number | null;
};

/** Converts a link to the payload of analytics events. */
export function getTransformedLink(link: LinkWithParent): LinkPayload {
  const { context, modifiers } = link;
  // Missing text becomes an empty string, but a missing parent or collection layout becomes
  // undefined. Validity needs a non-empty title and URL, and is judged on the stored URL, before
  // contact details are removed.
  return {
    title: link.title ?? '',
    url: withoutContact(link.url ?? ''),
    status: getLinkStatus(link.status),
    platform: context?.__typename === 'ExtensionLinkContext' ? (context.linkTypeId ?? '') : '',
    id: `${link.id}`,
    typeDetailed: link.type ?? '',
    visibility: link.active ? 'Visible' : 'Hidden',
    globalPosition: link.position,
    isValid: link.title && link.url ? 'Valid' : 'Invalid',
    collectionLayout: (context && 'layoutOption' in context && context.layoutOption) || undefined,
    layoutType: modifiers?.layoutOption === VisualLinkPreviewLayoutOption.Featured ? 'Featured' : 'Classic',
    linkInteractionBehaviour: getLinkBehavior(embedOptionOf(link)),
    parentId: link.parent ?? undefined,
  };
}

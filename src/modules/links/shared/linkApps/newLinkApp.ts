import { isValueOf } from '@/api/enumeration';
import type { AddLinkInput } from '@/api/generated/types';
import { LinkType } from '../constants';
import { convertElements, getExtensionLinkDefaultValues } from './elements';
import { toLinkAppContext } from './linkAppContext';
import type { LinkAppSettings } from './LinkAppSettings';
import { loadSettings } from './updateLinkAppSettingsStore';
import { fetchURLInsights } from './urlInsights';

/** The variables of the `addLink` mutation. */
export type AddLinkArguments = { type: LinkType; input?: AddLinkInput };

type EvaluatedLinkType = LinkAppSettings & { linkTypeId: string | null; linkType: LinkType };

/** Some link apps predate the link app system and are still created with a link type of their own. */
function getLegacyLinkType(linkTypeId: string): LinkType | null {
  const type = linkTypeId.replace('-', '_').toUpperCase();
  return isValueOf(LinkType, type) ? type : null;
}

/** What a catalogue id stands for: a link type of its own, a link app with its definition, or else a classic link. */
export async function evaluateLinkType(id: string | null | undefined): Promise<EvaluatedLinkType> {
  if (!id) return { linkTypeId: null, linkType: LinkType.Classic };
  const legacyType = getLegacyLinkType(id);
  if (legacyType) return { linkTypeId: null, linkType: legacyType };
  const settings = await loadSettings(id);
  return settings
    ? { linkTypeId: id, linkType: LinkType.Extension, ...settings }
    : { linkTypeId: null, linkType: LinkType.Classic };
}

/** Gives a new link the type and the link app that its URL calls for, if any. Undefined if the lookup fails. */
export async function addURLInsights(args: AddLinkArguments): Promise<AddLinkArguments | undefined> {
  const insight = await fetchURLInsights(args.input?.url ?? '');
  if (insight === undefined) return undefined;
  return insight ? { ...args, type: insight.linkType, input: { ...args.input, linkTypeId: insight.typeId } } : args;
}

/** Gives a new link app its first context, from the defaults of its definition. */
export async function addDefaultLinkAppContext(args: AddLinkArguments): Promise<AddLinkArguments> {
  const extensionLinkContext = await defaultContext(args.input?.linkTypeId);
  return { ...args, input: { ...args.input, extensionLinkContext } };
}

async function defaultContext(id: string | null | undefined) {
  const { linkTypeId, has_url: hasUrl, elements } = await evaluateLinkType(id);
  const converted = convertElements(elements);
  const context = toLinkAppContext(getExtensionLinkDefaultValues(converted), converted);
  // The definition couldn't be fetched. With its id, the editor can try again and save the defaults then.
  if (id && !linkTypeId && !getLegacyLinkType(id)) return { ...context, linkTypeId: id, isValid: false };
  return { ...context, linkTypeId: linkTypeId ?? '', ...(typeof hasUrl === 'boolean' && { hasUrl }) };
}

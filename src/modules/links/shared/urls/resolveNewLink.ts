import { LinkType } from '../constants';
import { bookLinkList } from '../kinds/bookLinkList';
import { addDefaultLinkAppContext, addURLInsights, type AddLinkArguments } from '../linkApps/newLinkApp';
import { getLinkInfo, getRedirectionUrl, getTitleFromMetadata } from './linkInfo';

type NewLink = {
  variables: AddLinkArguments;
  /** The picture of the page that the link leads to. */
  imageUrl?: string;
  /** False if a lookup got no answer, so that the link may lack the type that its URL calls for. */
  isLookedUp: boolean;
};

/** A new link with such a URL is a plain one. */
const addedAsClassic: readonly LinkType[] = [LinkType.TiktokShortlink, LinkType.TiktokProfile, ...bookLinkList];

/** Works out what to send for a new link. If a lookup fails, the link is added without what it would have found. */
export async function resolveNewLink(requested: AddLinkArguments): Promise<NewLink> {
  const url = requested.input?.url;
  const link: NewLink = url ? await lookUpUrl(url, requested) : { variables: requested, isLookedUp: true };
  const { type, input } = link.variables;
  const isLinkApp = type === LinkType.Extension && input?.linkTypeId;
  return isLinkApp ? { ...link, variables: await addDefaultLinkAppContext(link.variables) } : link;
}

async function lookUpUrl(url: string, requested: AddLinkArguments): Promise<NewLink> {
  const { type, metadata } = await getLinkInfo(url);
  const input = {
    ...requested.input,
    url: type === LinkType.TiktokShortlink ? await getRedirectionUrl(url) : url,
    title: getTitleFromMetadata(metadata),
  };
  const isClassic = !type || type === LinkType.Classic || addedAsClassic.includes(type);
  const variables = { type: isClassic ? LinkType.Classic : type, input };
  const withLinkApp = isClassic ? await addURLInsights(variables) : variables;
  return {
    variables: withLinkApp ?? variables,
    imageUrl: metadata.thumbnail || metadata.image,
    isLookedUp: type !== undefined && withLinkApp !== undefined,
  };
}

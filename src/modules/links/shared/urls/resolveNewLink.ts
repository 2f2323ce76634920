import { LinkType } from '../constants';
import { bookLinkList } from '../kinds/bookLinkList';
import { addDefaultLinkAppContext, addURLInsights, type AddLinkArguments } from '../linkApps/newLinkApp';
import { getLinkInfo, getRedirectionUrl, getTitleFromMetadata } from './linkInfo';

type NewLink = {
  variables: AddLinkArguments;
  /** The picture of the page that the link leads to. */
  imageUrl?: string;
};

/** A new link with such a URL is a plain one. */
export const addedAsClassic: readonly LinkType[] = [LinkType.TiktokShortlink, LinkType.TiktokProfile, ...bookLinkList];

/** Works out what to send for a new link. If a lookup fails, the link is added without what it would have found. */
export async function resolveNewLink(requested: AddLinkArguments): Promise<NewLink> {
  const url = requested.input?.url;
  const { variables, imageUrl }: NewLink = url ? await lookUpUrl(url, requested) : { variables: requested };
  const isLinkApp = variables.type === LinkType.Extension && variables.input?.linkTypeId;
  return { variables: isLinkApp ? await addDefaultLinkAppContext(variables) : variables, imageUrl };
}

async function lookUpUrl(url: string, requested: AddLinkArguments): Promise<NewLink> {
  const { type, metadata } = await getLinkInfo(url);
  const input = {
    ...requested.input,
    url: type === LinkType.TiktokShortlink ? await getRedirectionUrl(url) : url,
    title: getTitleFromMetadata(metadata),
  };
  const isClassic = type === LinkType.Classic || addedAsClassic.includes(type);
  return {
    variables: isClassic ? await addURLInsights({ type: LinkType.Classic, input }) : { type, input },
    imageUrl: metadata.thumbnail || metadata.image,
  };
}

import type { GetLinkTypesQuery } from '@/api/generated/types';
import type { LinkType } from '@/modules/links/shared/constants';

export type LinkTypeItem = {
  linkTypeId: string;
  title: string;
  description: string;
  searchTerms: readonly string[];
  /** The type of the link that this item adds. */
  linkType?: LinkType;
  /** A group stands for several link apps, which only the marketplace lists. */
  isGroup?: boolean;
};

export type LinkTypeCategory = {
  category: { categoryId: string; title: string; description: string };
  linkTypes: readonly LinkTypeItem[];
};

type ResponseCategory = NonNullable<NonNullable<GetLinkTypesQuery['getLinkTypes']>['categories']>[number];
type ResponseItem = NonNullable<ResponseCategory['linkTypes']>[number];

/** Every field of the response is nullable. Missing ones become empty here, once for all components. */
export const toCategory = ({ category, linkTypes }: ResponseCategory): LinkTypeCategory => ({
  category: {
    categoryId: category?.categoryId ?? '',
    title: category?.title ?? '',
    description: category?.description ?? '',
  },
  linkTypes: linkTypes?.map(toItem) ?? [],
});

const toItem = (item: ResponseItem): LinkTypeItem => ({
  linkTypeId: item.linkTypeId ?? '',
  title: item.title ?? '',
  description: item.description ?? '',
  searchTerms: item.searchTerms ?? [],
  ...('subLinks' in item ? { isGroup: true } : { linkType: item.linkType ?? undefined }),
});

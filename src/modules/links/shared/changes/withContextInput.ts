import { Kind, type SelectionSetNode } from 'graphql';
import { LinkFragmentFragmentDoc } from '@/api/generated/operations';
import { isRecord } from '@/core/isRecord';
import { LinkType } from '../constants';

type Fields = Record<string, unknown>;

/** Inputs carry no type names, but the cache needs them on the rows of these lists. */
const rowTypenames: Partial<Record<string, string>> = {
  'SpotifyLinkContext.options': 'SpotifyLinkOption',
  'MusicLinkContext.options': 'MusicLinkOption',
  'RequestLinkContext.options': 'RequestLinkOption',
  'FormLinkContext.fields': 'FormLinkField',
};

/** The link types that share a mutation but not a context. Any other context is named after its mutation. */
const contextTypenames: Partial<Record<LinkType, string>> = {
  [LinkType.YoutubeVideo]: 'YoutubeVideoLinkContext',
  [LinkType.YoutubePlaylist]: 'YoutubePlaylistLinkContext',
  [LinkType.YoutubeChannel]: 'YoutubeChannelLinkContext',
  [LinkType.TwitchVideo]: 'TwitchVideoLinkContext',
  [LinkType.TwitchCollection]: 'TwitchCollectionLinkContext',
  [LinkType.TwitchChannel]: 'TwitchChannelLinkContext',
};

/** What a link without a context starts from. */
export const emptyContext = (type: LinkType | null | undefined, responseKey: string): Fields => ({
  __typename: (type && contextTypenames[type]) ?? responseKey.replace(/^set/, ''),
});

/**
 * The context as the service will return it for this input. A list replaces the stored one, and input fields that are
 * never read back are dropped. Missing fields become null, because Apollo treats an incomplete record as a cache miss.
 */
export function withContextInput(context: object, input: object): Fields {
  const values = Object.fromEntries(Object.entries(input).filter(([, value]) => value !== undefined));
  return { ...context, ...select({ ...context, ...values }, contextSelection()) };
}

function contextSelection(): SelectionSetNode | undefined {
  return LinkFragmentFragmentDoc.definitions
    .flatMap((definition) => ('selectionSet' in definition ? definition.selectionSet.selections : []))
    .flatMap((field) => (field.kind === Kind.FIELD && field.name.value === 'context' ? [field.selectionSet] : []))[0];
}

function select(record: Fields, selectionSet: SelectionSetNode | undefined): Fields {
  const { __typename } = record;
  const selected: Fields = { __typename };
  for (const selection of selectionSet?.selections ?? []) {
    if (selection.kind === Kind.FIELD) {
      const name = selection.name.value;
      selected[name] = selectIn(record[name], selection.selectionSet, rowTypenames[`${String(__typename)}.${name}`]);
    } else if (selection.kind === Kind.INLINE_FRAGMENT && selection.typeCondition?.name.value === __typename) {
      Object.assign(selected, select(record, selection.selectionSet));
    }
  }
  return selected;
}

function selectIn(value: unknown, selectionSet: SelectionSetNode | undefined, typename: string | undefined): unknown {
  if (Array.isArray(value)) return value.map((row) => selectIn(row, selectionSet, typename));
  const isInlineRecord = selectionSet && isRecord(value) && !('__ref' in value);
  return isInlineRecord ? select({ __typename: typename, ...value }, selectionSet) : (value ?? null);
}

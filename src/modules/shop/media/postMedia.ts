/*
 * Edits the media that the Apollo cache holds for a post. `removeMedia` and `addMedia` go through
 * `changeMedia`, which hands them the stored references with a way to read a `contentId`, and
 * stores what they return. Media are matched by `contentId`, since the id of an added record is
 * only temporary.
 */
import type { ApolloCache, Reference } from '@apollo/client';
import { UgcFragmentDoc } from '@/api/generated/operations';
import type { UgcContentInput, UgcFragment } from '@/api/generated/types';
import { placeIn, type Selection } from './selection';

type References = readonly Reference[];
type Change = (references: References, contentIdOf: (reference: Reference) => string | undefined) => References;

/**
 * `cache.modify` calls the function only if the post has this field in the cache. A stored null
 * counts as an empty list.
 */
const changeMedia = (cache: ApolloCache, postId: string, change: Change): void =>
  void cache.modify<{ ugcContent: References | null }>({
    id: `CommerceStorefrontPost:${postId}`,
    fields: {
      ugcContent: (stored, { readField }) =>
        change(stored ?? [], (reference) => readField<string>('contentId', reference)),
    },
  });

export const removeMedia = (cache: ApolloCache, postId: string, removed: Selection): void =>
  changeMedia(cache, postId, (references, contentIdOf) =>
    references.filter((reference) => !placeIn(removed, { contentId: contentIdOf(reference) })),
  );

/** Until the response brings the service's records, the post has some with ids of their own. */
export const addMedia = (cache: ApolloCache, postId: string, added: Selection): void =>
  changeMedia(cache, postId, (references, contentIdOf) => {
    // Adding b and c to a post with a and b appends c only.
    const known = new Set(references.map(contentIdOf));
    const records = added.filter(({ contentId }) => !known.has(contentId ?? undefined)).map(recordOf);
    return [...references, ...records.flatMap((record) => writeRecord(cache, record) ?? [])];
  });

const writeRecord = (cache: ApolloCache, data: UgcFragment) =>
  cache.writeFragment({ fragment: UgcFragmentDoc, fragmentName: 'Ugc', data });

/**
 * Missing values become null, as Apollo expects a value for each field of a fragment that it
 * writes.
 */
const recordOf = ({ contentId, embedUrl, provider, thumbnailSrc, url, videoUrl }: UgcContentInput): UgcFragment => ({
  __typename: 'UgcContent',
  id: `new-${contentId}`,
  contentId: contentId ?? null,
  embedUrl: embedUrl ?? null,
  position: null,
  provider: provider ?? null,
  thumbnailSrc: thumbnailSrc ?? null,
  url: url ?? null,
  videoUrl: videoUrl ?? null,
});

import type { LinkEmbedOptions } from '@/api/generated/enumerations';
import type { LinkMember } from '@/modules/links/shared/Link';

/** Every setting of the embed panels. A link's context holds only those of its type. */
export type EmbedValues = {
  embedOption?: LinkEmbedOptions | null;
  mute?: boolean | null;
  autoplay?: boolean | null;
  subscribe?: boolean | null;
  itemCount?: number | null;
  includeThumbnails?: boolean | null;
  message?: string | null;
};

export function embedValuesOf(context: LinkMember['context']): EmbedValues {
  const stored: EmbedValues & { __typename?: string } = context ?? {};
  const { embedOption, mute, autoplay, subscribe, itemCount, includeThumbnails, message } = stored;
  return { embedOption, mute, autoplay, subscribe, itemCount, includeThumbnails, message };
}

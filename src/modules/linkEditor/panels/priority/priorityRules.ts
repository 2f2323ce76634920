import { ButtonHighlightType, LinkEmbedOptions } from '@/api/generated/enumerations';
import { toTitleCase } from '@/core/toTitleCase';
import { LinkType } from '@/modules/links/shared/constants';
import type { LinkMember } from '@/modules/links/shared/Link';
import { embedOptionOf } from '@/modules/links/shared/rules/linkRules';

const { Buzz, Wobble, Pop, Swipe, Spotlight } = ButtonHighlightType;

/** In display order. */
export const animations = [Buzz, Wobble, Pop, Swipe] as const;

export const DEFAULT_BUTTON = Buzz;

/** A spotlight expands the link, so it needs one that is embedded. Pass the stored type. */
export function canSpotlight(link: Pick<LinkMember, 'type' | 'context'>): boolean {
  const embedOption = embedOptionOf(link);
  return (
    link.type !== LinkType.Classic &&
    embedOption !== LinkEmbedOptions.LinkOff &&
    embedOption !== LinkEmbedOptions.LinkLatest
  );
}

/** The choice's name in analytics events. */
export function getAnimationTitle(animation: ButtonHighlightType | null): string | undefined {
  if (!animation) return undefined;
  return animation === Spotlight ? 'Spotlight' : `Animation - ${toTitleCase(animation)}`;
}

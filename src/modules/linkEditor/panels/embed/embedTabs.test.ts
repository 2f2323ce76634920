/*
 * Checks the table of embed tabs without rendering anything: each option that a link type offers
 * must have an English text, and a tab's `record` must turn a stored context into the expected
 * settings. A stored `null` stands for a link without a context.
 */
import { valuesOf } from '@/api/enumeration';
import { english } from '@/i18n/texts/english';
import { LinkType } from '@/modules/links/shared/constants';
import { getConfigByLinkType } from '@/modules/links/shared/kinds/linkTypeConfig';
import { embedOptionsOf, embedTabs, isEmbedConfig } from './embedTabs';
import type { EmbedValues } from './EmbedValues';

/**
 * Undefined for a type without a config or with one that isn't an embed tab; the label test skips
 * such types.
 */
function tabOf(type: LinkType) {
  const { config } = getConfigByLinkType(type);
  return config && isEmbedConfig(config) ? embedTabs[config] : undefined;
}

test('every option of every type has a label', () => {
  const keys = valuesOf(LinkType).flatMap((type) => {
    const tab = tabOf(type);
    return tab ? embedOptionsOf(type).map((option) => `${tab.labels}.${option}`) : [];
  });
  // Without this the test would also pass if no keys were collected, as an empty list has no
  // missing texts.
  expect(keys.length).toBeGreaterThan(100);
  expect(keys.filter((key) => !(key in english))).toEqual([]);
});

// The Vimeo rows show what `hasContext` changes: without a context all defaults apply, while a
// stored one keeps its nulls. In the last row an option that the type doesn't offer gives way to
// the default.
test.each<[LinkType, stored: EmbedValues | null, EmbedValues]>([
  ['VIMEO_VIDEO', null, { embedOption: 'EMBED_VIDEO', mute: true, autoplay: true }],
  [
    'VIMEO_VIDEO',
    { embedOption: null, mute: null, autoplay: false },
    { embedOption: null, mute: null, autoplay: false },
  ],
  ['TWITCH_CHANNEL', null, { mute: true, autoplay: true }],
  ['TIKTOK_VIDEO', null, { embedOption: 'EMBED_VIDEO' }],
  ['CLUBHOUSE_ROOM', null, { embedOption: 'EMBED_EVERYTHING' }],
  ['PINTEREST_PIN', { embedOption: null }, { embedOption: 'EMBED_PREVIEW' }],
  ['TWITTER_STATUS', null, { embedOption: 'EMBED_EVERYTHING' }],
  ['TWITTER_STATUS_LATEST', null, { embedOption: 'LINK_OFF' }],
  ['SPOTIFY_SHOW', null, {}],
  ['RSS_FEED', { itemCount: 5 }, { embedOption: 'EMBED_EVERYTHING', itemCount: 5, includeThumbnails: true }],
  ['SPRING', null, { embedOption: 'EMBED_EVERYTHING', message: '' }],
  ['SPOTIFY_SONG', null, { embedOption: 'EMBED_EVERYTHING' }],
  ['APPLE_MUSIC_SONG', { embedOption: 'EMBED_PREVIEW' }, { embedOption: 'LINK_MATCHES' }],
])('the settings of a %s with the context %j', (type, stored, expected) => {
  expect(tabOf(type)?.record(stored ?? {}, { type, hasContext: stored !== null })).toEqual(expected);
});

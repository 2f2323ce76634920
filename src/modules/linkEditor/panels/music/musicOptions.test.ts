/*
 * Checks the order in which `getMusicOptions` lists platforms, and that the lookup tables behind
 * it are complete. Each case turns the saved names into visible options, runs the merge and
 * compares only the platform types, so URLs and visibility aren't covered.
 */
import { musicLinkTypes, type LinkType } from '@/modules/links/shared/constants';
import { supportedManualLinkTypesByPlatform } from './manualLinkTypes';
import { getMusicOptions } from './musicOptions';
import { musicPlatforms, musicTypesByLinkType } from './musicPlatforms';

/**
 * Without the filter, an empty string would split into one empty name instead of an empty list.
 */
const words = (text: string) => text.split(' ').filter(Boolean);

// The saved names keep their relative order. In the third case `amazonMusic` has preferred index
// 7, but the list holds two entries, so `splice` appends it; later insertions then shift it to
// fifth place.
test.each<[LinkType, saved: string, expected: string]>([
  [
    'SPOTIFY_SONG',
    '',
    'spotify youtube appleMusic soundcloud tidal youtubeMusic amazonMusic deezer audiomack pandora yandexMusic napster spinrilla audius itunes amazonStore',
  ],
  [
    'BANDCAMP_ALBUM',
    '',
    'bandcamp youtube spotify appleMusic soundcloud tidal youtubeMusic amazonMusic deezer audiomack pandora yandexMusic napster spinrilla audius itunes amazonStore',
  ],
  [
    'TIDAL_SONG',
    'spotify youtube',
    'spotify youtube appleMusic soundcloud amazonMusic tidal youtubeMusic amazonStore audiomack audius deezer itunes yandexMusic napster pandora spinrilla',
  ],
  [
    'TIDAL_SONG',
    'airbit spotify',
    'youtube airbit spotify appleMusic soundcloud amazonMusic youtubeMusic tidal amazonStore audiomack audius deezer itunes yandexMusic napster pandora spinrilla',
  ],
  ['MUSIC_GENERIC', '', ''],
])('the services of a %s with "%s" saved', (linkType, saved, expected) => {
  const options = words(saved).map((type) => ({ type, visible: true }));
  expect(getMusicOptions({ linkType, options }).map(({ type }) => type)).toEqual(words(expected));
});

test('the tables cover every music link type and every platform', () => {
  expect(new Set(Object.keys(musicTypesByLinkType))).toEqual(new Set(musicLinkTypes));
  expect(musicPlatforms.filter((platform) => !supportedManualLinkTypesByPlatform.get(platform)?.length)).toEqual([]);
});

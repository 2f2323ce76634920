import { isRecord } from '@/core/isRecord';
import { Environment } from '@/core/settings/Environment';
import { HttpClient } from '@/services/http/HttpClient';
import { stringField } from '@/services/http/stringField';
import { displayNamesByMusicPlatform } from './musicPlatforms';

type Match = { url?: string; displayName?: string };

export type MusicMatches = {
  entityUniqueId?: string;
  title?: string;
  artistName?: string;
  thumbnailUrl?: string;
  metadataByUniqueId?: unknown;
  /** By the app's platform key. */
  links: Partial<Record<string, Match>>;
  visitorCountry?: string;
};

/** The list of services waits for the matches, and is usable without them. */
const timeout = 15_000;

export const getMusicPlatformByOdesliPlatforms = (key: string) => (key === 'yandex' ? 'yandexMusic' : key);

/** Looks up where else a song or an album can be played. Null if the lookup fails, which shows no error. */
export async function getMatches({ url }: { url: string }): Promise<MusicMatches | null> {
  const response = await HttpClient.request({
    baseURL: Environment.ODESLI_BASE_URL,
    url: '/matches',
    params: { url, songIfSingle: true },
    timeout,
    manualErrorHandlerFor: ['ALL'],
  }).catch(() => undefined);
  const body = response?.data;
  if (!isRecord(body) || !isRecord(body.links)) return null;
  return {
    entityUniqueId: stringField(body, 'uniqueId'),
    title: stringField(body, 'title'),
    artistName: stringField(body, 'artistName'),
    thumbnailUrl: stringField(body, 'thumbnailUrl'),
    metadataByUniqueId: body.metadataByUniqueId,
    links: Object.fromEntries(Object.entries(body.links).map(toMatch)),
    visitorCountry: stringField(body, 'userCountry'),
  };
}

function toMatch([key, entry]: [string, unknown]): [platform: string, Match] {
  const platform = getMusicPlatformByOdesliPlatforms(key);
  const displayName = stringField(entry, 'displayName') ?? displayNamesByMusicPlatform.get(platform);
  return [platform, { ...(isRecord(entry) && entry), url: stringField(entry, 'url'), displayName }];
}

import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef } from 'react';
import { GetDominantColorFromImageUrlDocument } from '@/api/generated/operations';
import { DataDog } from '@/core/monitoring/DataDog';
import { watchAccount } from '@/services/graphql/watchAccount';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { ColorUtils, type Luminance } from '@/theme/ColorUtils';

type PictureColors = { color: string; luminance: Luminance };

const white: PictureColors = { color: '#fff', luminance: 'light' };

/**
 * The colours of a page that suit its picture. They are requested at once, so that they are usually there when the
 * returned function is called. White without a picture, and if the request has failed.
 */
export function usePictureColors(pictureUrl: string): () => Promise<PictureColors> {
  const client = useApolloClient();
  const colors = useRef(Promise.resolve(white));
  useEffect(() => {
    colors.current = pictureUrl === '' ? Promise.resolve(white) : loadColors(client, pictureUrl);
  }, [client, pictureUrl]);
  return () => colors.current;
}

async function loadColors(client: ApolloClient, url: string): Promise<PictureColors> {
  const [color, luminance] = await Promise.all([loadDominantColor(client, url), ColorUtils.getLuminance(url)]);
  return { color, luminance };
}

async function loadDominantColor(client: ApolloClient, url: string): Promise<string> {
  const hasAccountChanged = watchAccount();
  try {
    const { data } = await client.query({
      query: GetDominantColorFromImageUrlDocument,
      variables: { input: { url } },
    });
    return data?.getDominantColorFromImageUrl?.hexColor || white.color;
  } catch (error) {
    if (!hasAccountChanged()) {
      DataDog.log.error('useGetDominantColorFromProfileImage failure:', { error: String(error) });
      defaultErrorHandler();
    }
    return white.color;
  }
}

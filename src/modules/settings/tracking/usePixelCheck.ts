import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useState } from 'react';
import { CheckFacebookPixelIdDocument, useCheckFacebookPixelIdQuery } from '@/api/generated/operations';
import { refetchQuery } from '@/services/graphql/refetch';
import { settingsQueue } from '../page/useSettings';

/**
 * Whether the service holds a working access token for the pixel. Asked in turn with the changes to the settings, so that
 * the answer is never about what they replace. Pass undefined until the settings have loaded.
 */
export function usePixelCheck(pixelId: string | undefined) {
  const client = useApolloClient();
  const [failedId, setFailedId] = useState<string>();
  const { data } = useCheckFacebookPixelIdQuery({ variables: { pixelId: pixelId ?? '' }, fetchPolicy: 'cache-only' });

  /** Asks again, by default about the stored pixel. Rejects if it fails. */
  const check = useCallback(
    async (id = pixelId ?? ''): Promise<boolean> => {
      const request = { query: CheckFacebookPixelIdDocument, variables: { pixelId: id } };
      setFailedId(undefined);
      try {
        await settingsQueue.read((signal) => refetchQuery(request)(client, signal), { key: `pixel ${id}` });
      } catch (error) {
        setFailedId(id);
        throw error;
      }
      return client.readQuery(request)?.checkFacebookPixelId?.isTokenValid ?? false;
    },
    [client, pixelId],
  );

  const retry = useCallback(() => void check().catch(() => undefined), [check]);
  useEffect(() => {
    if (pixelId !== undefined) retry();
  }, [pixelId, retry]);

  const hasFailed = !data && pixelId !== undefined && failedId === pixelId;
  return {
    isTokenValid: data?.checkFacebookPixelId?.isTokenValid ?? false,
    isLoading: !data && !hasFailed,
    hasFailed,
    check,
    retry,
  };
}

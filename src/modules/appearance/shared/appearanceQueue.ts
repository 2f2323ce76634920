import type { ApolloClient } from '@apollo/client';
import { AppearanceSettingsDocument } from '@/api/generated/operations';
import { createQueue } from '@/services/graphql/queue';
import { fetchQuery, type Refetch } from '@/services/graphql/refetch';
import { refetchUser } from '@/services/user/refetchUser';
import { AppearanceStore } from './useAppearanceStore';

const refetchAppearance: Refetch = async (client, signal) => {
  const { appearanceSettings } = await fetchQuery(client, { query: AppearanceSettingsDocument, variables: {} }, signal);
  if (appearanceSettings) AppearanceStore.getState().refresh(appearanceSettings);
};

const refetchAppearanceAndUser: Refetch = async (client, signal) => {
  await Promise.all([refetchAppearance(client, signal), refetchUser(client, signal)]);
};

/** Orders the appearance's reads and writes, so that no late response replaces a newer value. */
export const appearanceQueue = createQueue({ refetch: refetchAppearance });

/** What to read after a change, which the user's record may show too. */
export const refetchAfter = (changesUser: boolean): Refetch =>
  changesUser ? refetchAppearanceAndUser : refetchAppearance;

/** Loads the settings into the store. Concurrent callers share one request. */
export async function loadAppearance(client: ApolloClient): Promise<void> {
  const { status } = AppearanceStore.getState();
  if (status === 'failed') AppearanceStore.setState({ status: 'loading' });
  try {
    await appearanceQueue.refresh(client);
  } catch {
    // What was loaded earlier stays usable.
    if (AppearanceStore.getState().status === 'loading') AppearanceStore.setState({ status: 'failed' });
  }
}

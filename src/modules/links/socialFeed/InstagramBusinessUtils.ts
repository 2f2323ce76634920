/*
 * Looks up the profile behind one Instagram business integration over an authorized HTTP request.
 * Refused requests, thrown errors and bodies that are not objects all end as the same null, so
 * callers need no error handling.
 */
import { Environment } from '@/core/settings/Environment';
import { createAuthorizedFetch } from '@/services/uploads/authorizedFetch';

export type InstagramBusinessProfile = { user?: { username?: string; profilePictureUrl?: string } };

export const InstagramBusinessUtils = {
  /** Resolves to null on any failure, without a toast. */
  async getInstagramBusinessProfile(instagramBusinessIntegrationId: string): Promise<InstagramBusinessProfile | null> {
    try {
      const query = new URLSearchParams({ instagramBusinessIntegrationId }).toString();
      const url = `${Environment.AUTH0_AUDIENCE_URL}/instagram-business/instagram-profile?${query}`;
      const response = await createAuthorizedFetch(url)();
      const data: unknown = response.ok ? await response.json() : null;
      return isProfile(data) ? data : null;
    } catch {
      return null;
    }
  },
};

/**
 * Proves only that the body is a non-null object. Fields stay optional in the type, so readers
 * chain through them.
 */
const isProfile = (data: unknown): data is InstagramBusinessProfile => typeof data === 'object' && data !== null;

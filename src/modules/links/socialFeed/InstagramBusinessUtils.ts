import { Environment } from '@/core/settings/Environment';
import { Authentication } from '@/services/authentication/Authentication';
import { HttpClient } from '@/services/http/HttpClient';

export type InstagramBusinessProfile = { user?: { username?: string; profilePictureUrl?: string } };

export const InstagramBusinessUtils = {
  /** Resolves to null on any failure, without a toast. */
  async getInstagramBusinessProfile(instagramBusinessIntegrationId: string): Promise<InstagramBusinessProfile | null> {
    try {
      const token = await Authentication.getAccessTokenForRequest();
      const { data } = await HttpClient.request({
        baseURL: Environment.AUTH0_AUDIENCE_URL,
        url: '/instagram-business/instagram-profile',
        params: { instagramBusinessIntegrationId },
        headers: token ? { Authorization: `Bearer ${token}` } : {},
        manualErrorHandlerFor: ['ALL'],
      });
      return isProfile(data) ? data : null;
    } catch {
      return null;
    }
  },
};

const isProfile = (data: unknown): data is InstagramBusinessProfile => typeof data === 'object' && data !== null;

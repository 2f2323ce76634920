import type { UgcContentInput } from '@/api/generated/types';
import type { LoadState } from '@/modules/common';
import type { useSocialIntegrations } from '../../shared/useSocialIntegrations';

export type SocialIntegration = ReturnType<typeof useSocialIntegrations>['socialIntegrations'][number];

/** What one connected account has posted. */
export type AccountMedia = {
  integrationId: string;
  /** Undefined if the platform hasn't listed it. */
  media: readonly UgcContentInput[] | undefined;
  /** Undefined on the last page. */
  loadNextPage: (() => Promise<void>) | undefined;
};

export type MediaSource = {
  accounts: readonly AccountMedia[];
  /** Missing if the media come with the integrations. */
  load?: LoadState;
  refresh: () => Promise<unknown>;
};

import type { GetSocialFeedsForUserQuery } from '@/api/generated/types';

type Account = NonNullable<NonNullable<GetSocialFeedsForUserQuery['currentUser']>['selectedAccount']>;

/** Posts of a connected account that the page shows as a grid. */
export type SocialFeed = NonNullable<Account['socialFeeds']>[number];

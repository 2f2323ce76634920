/*
 * Draws one social feed as a card: avatar, title, username, a disabled switch and a notice for the
 * platform. The feed itself comes in as a prop, while the username and picture arrive later from
 * the profile hook. Until then a spinner holds the username's place, and if the lookup brings
 * nothing the card simply stays without them. No press on the card changes the feed.
 */
import { Text, View } from 'react-native';
import { SocialFeedType } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, Alert, Switch } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { subline } from '../shared/rows/rowStyles';
import type { SocialFeed } from './SocialFeed';
import { SocialFeedProfileImage } from './SocialFeedProfileImage';
import { useInstagramProfile } from './useInstagramProfile';

/**
 * Holds translation keys, not texts. With "as const" they keep their literal types instead of
 * widening to string.
 */
const instagramNotice = {
  title: 'SocialFeed:linkListCard.instagram.warningTitle',
  message: 'SocialFeed:linkListCard.instagram.warningMessage',
} as const;

const tiktokNotice = {
  title: 'SocialFeed:linkListCard.tiktok.warningTitle',
  message: 'SocialFeed:linkListCard.tiktok.warningMessage',
} as const;

/** A read-only card for a feed on the creator's page. Feeds are managed on the web. */
export default function SocialFeedCard({ socialFeed }: { socialFeed: SocialFeed }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // For a feed that is not Instagram this is no user and not loading, so neither spinner nor
  // username is drawn.
  const { user, isLoading } = useInstagramProfile(socialFeed);
  const { type, title } = socialFeed;
  // Only TikTok has its own notice. Every other type, a missing one included, gets the Instagram
  // notice.
  const notice = type === SocialFeedType.Tiktok ? tiktokNotice : instagramNotice;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <SocialFeedProfileImage uri={user?.profilePictureUrl ?? ''} socialFeedType={type} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.title, !title && styles.placeholder]}>
            {title || t('SocialFeed:linkListCard.titlePlaceholder')}
          </Text>
          {isLoading && <ActivityIndicator style={styles.spinner} />}
          {user?.username ? (
            <Text numberOfLines={1} style={styles.username}>
              @{user.username}
            </Text>
          ) : null}
        </View>
        <SocialFeedSwitch socialFeed={socialFeed} />
      </View>
      <Alert hideIcon title={t(notice.title)} message={t(notice.message)} />
    </View>
  );
}

/** Read-only: shows whether the feed is visible on the page. */
function SocialFeedSwitch({ socialFeed: { active, title } }: { socialFeed: SocialFeed }) {
  // A feed whose active flag is null shows as off. A null title becomes undefined, which leaves
  // the label unset.
  const styles = useThemedStyleSheet(themedStyles);
  return <Switch disabled size="small" value={active ?? false} aria-label={title ?? undefined} style={styles.switch} />;
}

const themedStyles = ThemedStyleSheet.create({
  card: {
    gap: Spacing.MD,
    padding: Spacing.MD,
    borderRadius: BorderRadiuses.MML,
    overflow: 'hidden',
    backgroundColor: ThemedColors.container,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  texts: { flex: 1, justifyContent: 'center', gap: Spacing.XS },
  title: ThemedFonts.LinkBlockTitle,
  placeholder: { color: ThemedColors.textSecondary },
  username: subline,
  switch: { transformOrigin: 'right' },
  // As tall as the username that replaces it.
  spinner: { alignSelf: 'flex-start', height: 17 },
});

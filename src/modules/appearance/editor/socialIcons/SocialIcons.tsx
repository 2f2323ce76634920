/*
 * Renders the section for social icons: a heading, then placeholders, an error with a retry, the
 * saved icons or an empty state, and last the choice of where the icons go. useSocialIcons
 * supplies all of this from one query. The placement part depends on position alone and not on the
 * list, so it still shows after the last icon was removed, because the removed icon keeps its
 * record.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame, SkeletonLoader } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { refreshSocialIcons } from '../../shared/socialIcons/socialIconQueue';
import { AddedSocialIconsList } from './AddedSocialIconsList';
import { EmptyState } from './EmptyState';
import { SectionHeading } from './SectionHeading';
import { SocialIconsPosition } from './SocialIconsPosition';
import { useSocialIcons } from './useSocialIcons';

/** The profile's section with the icons that lead visitors elsewhere. */
export function SocialIcons() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { socialIcons, hasSocialIcons, position, isLoading, hasFailed, onRetry } = useSocialIcons();
  // The arrow has no braces, so React gets whatever refreshSocialIcons returns: a function becomes
  // the cleanup, which runs on unmount and before a run for another client.
  useEffect(() => refreshSocialIcons(client), [client]);

  return (
    <View style={styles.sections}>
      <View style={styles.section}>
        <SectionHeading
          title={t('Profile:profileStage.socialIcons.heading')}
          subTitle={t('Profile:profileStage.socialIcons.subHeading')}
        />
        {isLoading ? (
          <LoadingRows />
        ) : (
          <SectionFrame
            isInline
            hasFailed={hasFailed}
            errorTitle={t('Profile:profileStage.socialIcons.errorLoading')}
            onRetry={onRetry}
          >
            {hasSocialIcons ? <AddedSocialIconsList socialIcons={socialIcons} /> : <EmptyState />}
          </SectionFrame>
        )}
      </View>
      {position && <SocialIconsPosition position={position} />}
    </View>
  );
}

const LoadingRows = () => (
  <View style={styles.rows}>
    <SkeletonLoader height={60} />
    <SkeletonLoader height={60} />
  </View>
);

const styles = StyleSheet.create({
  sections: { gap: Spacing.L, paddingHorizontal: Spacing.MD },
  section: { gap: Spacing.MD },
  rows: { gap: Spacing.SM },
});

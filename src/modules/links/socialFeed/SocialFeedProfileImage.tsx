/*
 * Shows an account picture in a small square frame with a brand badge over its corner. A missing
 * address and a picture that fails to load both end in the same placeholder icon. The failure is
 * remembered per address, because the picture is keyed by it.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import { SocialFeedType } from '@/api/generated/enumerations';
import { BrandIcon, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Shadows } from '@/theme/Shadows';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * Partial, so that a lookup may find nothing. The badge circle is then still drawn, but without a
 * logo.
 */
const brands: Partial<Record<string, string>> = {
  [SocialFeedType.Instagram]: 'instagram',
  [SocialFeedType.Tiktok]: 'tiktok',
};

type Props = {
  /** Empty for none. */
  uri: string;
  socialFeedType: SocialFeedType | null;
};

/** The feed account's avatar, with the platform's logo in the corner. */
export function SocialFeedProfileImage({ uri, socialFeedType }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const brand = brands[socialFeedType ?? ''];
  return (
    <View>
      <View style={styles.frame}>{uri === '' ? <Placeholder /> : <Picture key={uri} uri={uri} />}</View>
      <View style={styles.badge}>
        {brand && <BrandIcon brand={brand} size={16} color={ThemedColors.iconDefault} />}
      </View>
    </View>
  );
}

/**
 * Keeps its failure in state, which never goes back to false here. The key given by the parent
 * mounts a new instance for a new address, and that gives the new picture its own try.
 */
function Picture({ uri }: { uri: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <Placeholder />;
  return <Image source={{ uri }} onError={() => setHasFailed(true)} style={styles.picture} />;
}

const Placeholder = () => <Icon name="image" size={24} color={ThemedColors.textSecondary} />;

/**
 * The badge hangs 5 points outside the frame, so it has to be the frame's sibling: inside, the
 * frame's hidden overflow would cut it off.
 */
const themedStyles = ThemedStyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: BorderRadiuses.SSM,
    overflow: 'hidden',
    backgroundColor: ThemedColors.skeletonLoader,
  },
  picture: { width: 48, height: 48 },
  badge: {
    ...Shadows.Light,
    position: 'absolute',
    right: -5,
    bottom: -5,
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: ThemedColors.container,
  },
});

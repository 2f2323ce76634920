/*
 * Chooses what the posts section of the shop shows. With posts it is a titled horizontal list,
 * whatever the hint says. Without posts the hint decides: nothing until its state is known, then
 * the large card while it is visible, and after that the same titled list with a single add tile
 * in it. Dismissing the card therefore still leaves a way to create a post.
 */
import { FlatList, Text, View } from 'react-native';
import type { PostFragment } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PostCard } from '../cards/PostCard';
import { getPostDimensions } from '../cards/postDimensions';
import { hints } from '../shared/hints';
import { useHint } from '../shared/useHint';
import { CreateShoppablePostCard } from './CreateShoppablePostCard';

type Props = { posts: readonly PostFragment[] };

/** The shop's posts in a row, or an invitation to create the first one. */
export function PostsContainer({ posts }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { isVisible, isKnown, dismiss } = useHint(hints.createPostCard);
  // Until the hint is known, isVisible can't settle the choice between card and tile, so an empty
  // shop shows neither rather than swap one for the other.
  if (!posts.length && !isKnown) return null;
  if (!posts.length && isVisible) return <CreateShoppablePostCard onDismiss={dismiss} />;
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {t('Shop:myShop.posts')}
      </Text>
      <FlatList
        horizontal
        data={posts}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <PostCard post={item} />}
        ListEmptyComponent={AddTile}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.posts}
      />
    </View>
  );
}

/**
 * Rendered by the list only when it has no items. The icon has no text, so the label for screen
 * readers borrows the title of the card's button, which opens the same route.
 */
function AddTile() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Pressable
      role="button"
      aria-label={t('Shop:myShop.createShoppablePost.button')}
      onPress={() => navigateTo(RootRoutes.AddNewUgc, {})}
      style={styles.tile}
    >
      <Icon name="add" size={20} color={ThemedColors.textSecondary} />
    </Pressable>
  );
}

/**
 * The tile spreads the dimensions from getPostDimensions. They are read once, when this module
 * loads.
 */
const themedStyles = ThemedStyleSheet.create({
  section: { gap: Spacing.SM },
  title: { ...ThemedFonts.SubH1, marginHorizontal: Spacing.MD },
  posts: { gap: Spacing.SM, paddingHorizontal: Spacing.MD },
  tile: {
    ...getPostDimensions(),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ThemedColors.textDisabled,
    borderRadius: Spacing.MD,
    backgroundColor: ThemedColors.container,
  },
});

/*
 * Draws a post as a pressable tile in one of two forms. With media, it layers the picture, the
 * product thumbnails, the title and, for a draft, an edit mark; without media, it shows a warning
 * tile of the same size. Only the picture and the thumbnails are dimmed for a draft: the title and
 * the mark lie outside the dimmed view, so they keep their full strength.
 */
import { Text, View } from 'react-native';
import type { PostFragment } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { closeOpenRow, Haptics, Icon, LinearGradient } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { openGroup } from '../groups/openGroup';
import { ThumbnailGallery } from './ThumbnailGallery';
import { postFrame, UgcCard } from './UgcCard';

/** A post as a tile that opens its editor. A draft is dimmed; a post without media says so. */
export function PostCard({ post }: { post: PostFragment }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The first entry alone decides which form is drawn. An entry without a thumbnail still counts
  // as media, and UgcCard then shows its video icon.
  const media = post.ugcContent?.[0];
  // Used twice: as the visible text of the warning tile and as the last part of the button's
  // label. It is undefined when there is media, so the label leaves it out.
  const missingMedia = media ? undefined : t('Shop:collection.addContent.missingContent');

  function open() {
    Haptics.light();
    openGroup('post', post.id);
    closeOpenRow();
  }

  // Empty parts are dropped before the label is joined, so a post with no title and no media reads
  // as two parts with a single ': ' between them.
  return (
    <Pressable
      role="button"
      aria-label={[t('Shop:post.editPost'), post.title, missingMedia].filter(Boolean).join(': ')}
      onPress={open}
      style={styles.tile}
    >
      {media ? (
        <>
          <View style={!post.active && styles.dimmed}>
            <UgcCard thumbnailSrc={media.thumbnailSrc}>
              <ThumbnailGallery products={post.storeProducts} />
            </UgcCard>
          </View>
          {post.title ? <Caption text={post.title} isOnPicture={Boolean(post.active)} /> : null}
          {!post.active && (
            <View style={styles.draftMark}>
              <Icon name="edit" />
            </View>
          )}
        </>
      ) : (
        <View style={styles.incomplete}>
          <Icon name="warning" color={ThemedColors.iconOnLightBackground} />
          <Text style={styles.missing}>{missingMedia}</Text>
        </View>
      )}
    </Pressable>
  );
}

/** On a dimmed picture, the text needs no shade behind it. */
function Caption({ text, isOnPicture }: { text: string; isOnPicture: boolean }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <LinearGradient colors={isOnPicture ? shade : noShade} style={styles.captionArea}>
      <Text numberOfLines={2} style={[styles.caption, isOnPicture && styles.captionOnPicture]}>
        {text}
      </Text>
    </LinearGradient>
  );
}

const { BlackTransparent50: black, Transparent: clear } = Colors;
/**
 * Black is listed twice so that the shade stays dark behind the text before it fades out towards
 * the picture.
 */
const shade = [black, black, clear] as const;
/**
 * An invisible gradient, so that the caption of a draft goes through the same component and keeps
 * the same position and padding.
 */
const noShade = [clear, clear] as const;

/**
 * The incomplete style spreads postFrame first, then overrides its border colour. The order
 * matters: with the spread last, the warning border would be lost.
 */
const themedStyles = ThemedStyleSheet.create({
  tile: { borderRadius: BorderRadiuses.MD },
  dimmed: { opacity: 0.35 },
  draftMark: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  incomplete: {
    ...postFrame,
    gap: Spacing.SM,
    padding: Spacing.SM,
    borderColor: ThemedColors.alertWarningBorder,
    backgroundColor: ThemedColors.alertWarningContainer,
  },
  missing: { ...ThemedFonts.Micro, color: ThemedColors.textOnContainer, textAlign: 'center' },
  captionArea: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    padding: Spacing.SM,
    paddingBottom: Spacing.XL,
    borderTopLeftRadius: BorderRadiuses.MD,
    borderTopRightRadius: BorderRadiuses.MD,
  },
  caption: ThemedFonts.Micro,
  captionOnPicture: { color: ThemedColors.textOnLightContainer },
});

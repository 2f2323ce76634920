/*
 * Shows the media of a post as a horizontal strip of cards behind an add tile, or a warning with
 * an add button when there are none. Both controls run the same `openPicker`, which hands the
 * post's id and the editor's key to the route of the picker. Nothing is kept here: the strip
 * changes when the parent passes other `media`.
 */
import { Keyboard, ScrollView, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Button, Icon } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Pressable } from '@/platform/Pressable';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { postFrame, UgcCard } from '../cards/UgcCard';

/** Only what a saved post shows has an `id`. */
export type Media = { id?: string; contentId?: string | null; thumbnailSrc?: string | null };

type Props = {
  /** Missing for a new post, which is known by the key of its editor's route. */
  postId?: string;
  editorKey?: string;
  media: readonly Media[];
};

/** The photos and videos of a post. They are chosen, and removed again, in the media picker. */
export function MediaSection({ postId, editorKey, media }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);

  function openPicker() {
    Keyboard.dismiss();
    navigateTo(RootRoutes.AddNewUgc, { postId, editorKey, analyticsValues: { postId } });
  }

  // An empty post gets a labelled button of full width here; the small tile of the strip below has
  // only an icon, with its label for screen readers.
  if (media.length === 0) {
    return (
      <View style={styles.empty}>
        <Alert message={t('Shop:collection.addContent.addContentWarning')} />
        <Button
          type="outline"
          fullWidth
          Icon={AddIcon}
          title={t('Shop:collection.addContent.content')}
          onPress={openPicker}
          extraInteractionFeatures={() => ({
            eventTitle: 'AddContentToNewPost',
            createdAt: new Date().toUTCString(),
          })}
        />
      </View>
    );
  }
  // A card's key is its `id`, or its `contentId` where `id` is undefined, so { contentId: 'photo'
  // } gets the key 'photo'. `contentId` has to be destructured first, because the default of `id`
  // reads it.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tiles}
    >
      <Pressable
        role="button"
        aria-label={t('Shop:collection.addContent.content')}
        onPress={openPicker}
        style={({ pressed }) => [styles.addTile, pressed && styles.pressed]}
      >
        <AddIcon />
      </Pressable>
      {media.map(({ contentId, id = contentId, thumbnailSrc }) => (
        <UgcCard key={id} thumbnailSrc={thumbnailSrc} />
      ))}
    </ScrollView>
  );
}

const AddIcon = () => <Icon name="add" size={16} />;

/**
 * The negative margin of `strip` and the padding of `tiles` cancel each other out, so the first
 * tile stays in line with the rest of the section. Change both together.
 */
const themedStyles = ThemedStyleSheet.create({
  empty: { gap: Spacing.MD },
  // Scrolls to the edges of the screen.
  strip: { flexGrow: 0, marginHorizontal: -Spacing.MD },
  tiles: { gap: Spacing.SM, paddingHorizontal: Spacing.MD },
  addTile: postFrame,
  pressed: { opacity: 0.6 },
});

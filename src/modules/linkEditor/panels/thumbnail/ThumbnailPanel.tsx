/*
 * Shows the link's thumbnail as a square button, with either edit and delete buttons or a hint
 * beside it. The address comes from the editor's context and the sheets from
 * `useThumbnailActions`, so this component holds no state: a saved change arrives as a new link.
 * While a change runs, a spinner takes the picture's place.
 */
import { Image, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, Icon, IconButton } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { RemoteImage } from '@/platform/RemoteImage';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { PanelText } from '../parts/PanelText';
import { useThumbnailActions } from './useThumbnailActions';

/**
 * Shared by the square, the bitmap and the vector image, so the row keeps its height whichever of
 * them shows.
 */
const SIZE = 90;

export function ThumbnailPanel() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Missing modifiers count as no thumbnail, just like a null address.
  const thumbnailUrl = useLinkEditorContext().link.modifiers?.thumbnailUrl;
  const { showAddSheet, showDeleteSheet, isBusy } = useThumbnailActions();
  // No button is disabled while busy, so the user can replace or delete a picture that is still
  // uploading. The square and the edit button open the same sheet. The label follows the stored
  // address, so during a first upload it still offers to add one.
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-label={t(thumbnailUrl ? 'ConfigButtons:THUMBNAIL' : 'ThumbnailEditor:actionSheet.header')}
        aria-busy={isBusy}
        onPress={showAddSheet}
        style={({ pressed }) => [styles.square, pressed && styles.pressed]}
      >
        {isBusy ? <ActivityIndicator size="small" /> : <Thumbnail url={thumbnailUrl} />}
      </Pressable>
      {thumbnailUrl ? (
        <View style={styles.buttons}>
          <IconButton
            size="lg"
            aria-label={t('ThumbnailEditor:change')}
            icon={<Icon name="edit" size={20} color={ThemedColors.textOnLightContainer} />}
            onPress={showAddSheet}
            wrapperStyles={styles.edit}
          />
          <IconButton
            size="lg"
            aria-label={t('ThumbnailEditor:deleteThumbnail.message')}
            icon={<Icon name="trash" size={20} />}
            onPress={showDeleteSheet}
            wrapperStyles={styles.delete}
          />
        </View>
      ) : (
        <View style={styles.message}>
          <PanelText>{t('ThumbnailEditor:message')}</PanelText>
        </View>
      )}
    </View>
  );
}

/**
 * Picks one of three renderings by the address: an icon without one, `RemoteImage` for an address
 * that ends in .svg, and the platform's `Image` for the rest, such as one that ends in quick.jpeg.
 * React Native's `Image` can't draw SVG on phones.
 */
function Thumbnail({ url }: { url?: string | null }) {
  const styles = useThemedStyleSheet(themedStyles);
  // Covers null, undefined and an empty address.
  if (!url) return <Icon name="image" size={28} strokeWidth={1.5} color={ThemedColors.textSecondary} />;
  if (!url.endsWith('.svg')) return <Image source={{ uri: url }} resizeMode="cover" style={styles.bitmap} />;
  return (
    <View style={styles.vector}>
      <RemoteImage uri={url} width={SIZE} height={SIZE} />
    </View>
  );
}

/**
 * The square clips its content, which gives the pictures its rounded corners without a radius of
 * their own.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  square: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.formFieldsDefault,
  },
  pressed: { opacity: 0.7 },
  bitmap: { width: SIZE, height: SIZE },
  // Icons are often black on a transparent background, which would vanish in the dark scheme.
  vector: { backgroundColor: Colors.LightGrey },
  message: { flex: 1 },
  buttons: { flexDirection: 'row', gap: Spacing.XS },
  edit: { backgroundColor: ThemedColors.buttonPrimaryFill },
  delete: { borderWidth: 1, borderColor: ThemedColors.buttonSecondaryBorder, backgroundColor: Colors.Transparent },
});

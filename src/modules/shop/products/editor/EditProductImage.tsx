/*
 * Draws a product's picture at full width with a camera button in its bottom right corner. It
 * holds no state: the parent passes the picture's address and the busy flag, and handles the
 * press. While busy, a veil with a spinner lies over the picture and the button is disabled.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, Icon, IconButton } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ProductPicture } from '../../shared/ProductPicture';

type Props = {
  image: string;
  /** A new picture is being uploaded. */
  isBusy: boolean;
  /**
   * Not called while `isBusy` is set, so a second upload can't start from here before the first
   * has ended.
   */
  onPress: () => void;
};

/** The product's picture, with a button that replaces it. */
export function EditProductImage({ image, isBusy, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View>
      <ProductPicture uri={image} size="100%" />
      {isBusy && (
        <View style={styles.veil}>
          <ActivityIndicator />
        </View>
      )}
      <IconButton
        aria-label={t('ThumbnailEditor:actionSheet.header')}
        disabled={isBusy}
        icon={<Icon name="camera" size={20} />}
        onPress={onPress}
        wrapperStyles={styles.button}
      />
    </View>
  );
}

/**
 * Both styles are absolute, so neither the veil nor the button adds to the picture's height.
 */
const themedStyles = ThemedStyleSheet.create({
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadiuses.SM,
    opacity: 0.8,
    backgroundColor: ThemedColors.container,
  },
  button: {
    position: 'absolute',
    right: Spacing.MD,
    bottom: Spacing.MD,
    margin: 0,
    borderWidth: 1,
    borderColor: ThemedColors.border,
    backgroundColor: ThemedColors.container,
  },
});

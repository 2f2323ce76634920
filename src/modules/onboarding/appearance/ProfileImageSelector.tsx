/*
 * Shows the profile pictures as a row of round tiles, with a tile for adding one at the end. It
 * holds no state: the list, the marks, the error and the actions all come from the picture hook,
 * whose whole result is spread into the props. An error appears as an alert in the carousel's
 * message.
 */
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { StageCarousel } from '@/modules/appearance/shared/carousel/StageCarousel';
import { StageCarouselItem } from '@/modules/appearance/shared/carousel/StageCarouselItem';
import { Haptics, Icon, ProfilePicture } from '@/modules/common';
import { RemoteImage } from '@/platform/RemoteImage';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontSize, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { useProfileImages } from './useProfileImages';

const size = 70;
/**
 * Spread into the picture tiles and the add tile alike, so they can't drift apart in size. Titles
 * are not displayed, but each tile still gets one.
 */
const shape = { width: size, height: size, isRound: true, showsTitle: false };

/**
 * Taken from the hook's return type, so a change there shows up here as a type error.
 */
type Props = ReturnType<typeof useProfileImages>;

export function ProfileImageSelector({ images, selectedId, savingId, errorText, choose, add, isAdding }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Picture tiles add their position, counted from 1: the tile at index 0 has this text followed
  // by 1.
  const title = t('onboardingAppearanceSelection:profileImage');

  return (
    <StageCarousel
      title={title}
      message={
        errorText && (
          <Text role="alert" style={styles.error}>
            {errorText}
          </Text>
        )
      }
      // Leaves the last tile's icon in view on most phones.
      gap={Spacing.SMD}
      data={images}
      renderItem={(image, index) => (
        <StageCarouselItem
          key={image.id}
          {...shape}
          title={`${title} ${index + 1}`}
          isSelected={image.id === selectedId}
          isLoading={image.id === savingId}
          onPress={() => {
            Haptics.light();
            // Not awaited, since choose catches its own failures and reports progress through
            // savingId.
            void choose(image);
          }}
        >
          {image.url ? (
            <RemoteImage uri={image.url} width={size} height={size} fit="cover" />
          ) : (
            <ProfilePicture size={size} fontSize={FontSize.ExtraLarge} />
          )}
        </StageCarouselItem>
      )}
      footer={
        add && (
          <StageCarouselItem
            {...shape}
            title={t('onboardingAppearanceSelection:addImage.heading')}
            isLoading={isAdding}
            onPress={() => {
              Haptics.light();
              // Once the list is full the hook gives no add function, and the whole tile goes
              // away.
              add();
            }}
          >
            {!isAdding && <Icon name="add" size={18} />}
          </StageCarouselItem>
        )
      }
    />
  );
}

const themedStyles = ThemedStyleSheet.create({
  error: { ...ThemedFonts.Micro, color: ThemedColors.textError },
});

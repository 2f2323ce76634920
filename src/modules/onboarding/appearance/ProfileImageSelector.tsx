import { ScrollView, Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, ProfilePicture } from '@/modules/common';
import { RemoteImage } from '@/platform/RemoteImage';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontSize, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ChoiceTile } from './ChoiceTile';
import type { useProfileImages } from './useProfileImages';

const size = 70;
const shape = { width: size, height: size, borderRadius: size / 2 };

type Props = ReturnType<typeof useProfileImages>;

export function ProfileImageSelector({ images, selectedId, savingId, errorText, choose, add, isAdding }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const title = t('onboardingAppearanceSelection:profileImage');
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      {errorText ? (
        <Text role="alert" style={styles.error}>
          {errorText}
        </Text>
      ) : null}
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label={title}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {images.map((image, index) => (
          <ChoiceTile
            key={image.id}
            {...shape}
            label={`${title} ${index + 1}`}
            isSelected={image.id === selectedId}
            isSaving={image.id === savingId}
            onPress={() => void choose(image)}
            testID={image.id}
          >
            {image.url ? (
              <RemoteImage uri={image.url} width={size} height={size} fit="cover" />
            ) : (
              <ProfilePicture size={size} fontSize={FontSize.ExtraLarge} />
            )}
          </ChoiceTile>
        ))}
        {add && (
          <ChoiceTile
            {...shape}
            label={t('onboardingAppearanceSelection:addImage.heading')}
            isSaving={isAdding}
            onPress={add}
            testID="add-profile-image"
          >
            <Icon name="add" size={18} />
          </ChoiceTile>
        )}
      </ScrollView>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  section: { gap: Spacing.SM },
  title: { ...ThemedFonts.SubH2, paddingHorizontal: Spacing.MD },
  error: { ...ThemedFonts.Micro, paddingHorizontal: Spacing.MD, color: ThemedColors.textError },
  row: { gap: Spacing.SMD, paddingHorizontal: Spacing.MD, paddingVertical: Spacing.XS },
});

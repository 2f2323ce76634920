/*
 * Shows the fields for the page's title and bio and saves each through its own request. The table
 * of texts supplies the limit, the error and the tracking names, and one hook turns an entry and
 * its stored value into the props of a field.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, MultilineInput, useTextField } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { appearanceEvents } from '../../shared/appearanceEvents';
import { useAppearanceValue } from '../useAppearanceValue';

/**
 * The keys double as the names of the appearance values that are read and saved.
 */
const texts = {
  pageTitle: {
    limit: 30,
    error: 'Profile:profileStage.profileTitleError',
    feature: 'profile_title',
    detail: 'Profile Title',
  },
  description: { limit: 80, error: 'Profile:profileStage.profileBioError', feature: 'profile_bio', detail: 'Bio' },
} as const;

/** The page's title and bio. Each is saved by itself when its field is left. */
export function ProfileTexts() {
  const { t } = useTranslation();
  return (
    <View style={styles.fields}>
      <FloatingInput label={t('Profile:profileStage.profileTitle')} {...useProfileText('pageTitle')} />
      <MultilineInput
        label={t('Profile:profileStage.profileBio')}
        characterLimit={texts.description.limit}
        {...useProfileText('description')}
      />
    </View>
  );
}

/** The props of the field for one of the texts. */
function useProfileText(key: keyof typeof texts) {
  // Runs once for each field and unconditionally, as hooks must.
  const { t } = useTranslation();
  const { value, save } = useAppearanceValue(key);
  const { limit, error, feature, detail } = texts[key];
  return useTextField({
    saved: value,
    hasOwnQueue: true,
    validateOnChange: true,
    // The limit itself is allowed: a bio of 80 characters passes and one of 81 gives the error.
    validate: (text) => (text.length > limit ? t(error, { limit }) : undefined),
    async save(text) {
      const result = await save(text, { appearanceFeature: feature, appearanceAttributePrimary: text });
      // Tracked once the save has returned data, so a refused text leaves no event.
      if (result.data) appearanceEvents.trackProfileHeaderChanged(detail);
      return result;
    },
  }).field;
}

const styles = StyleSheet.create({ fields: { gap: Spacing.MD, paddingHorizontal: Spacing.MD } });

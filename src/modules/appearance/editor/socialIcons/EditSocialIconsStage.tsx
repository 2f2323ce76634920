/*
 * Edits the address of one platform's icon, whether it is new or already saved. The outer
 * component looks the platform up by its type, and the inner one holds the form, whose text,
 * validation, saving and removal come from the entry hook.
 */
import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import type { SocialLinkType } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, FloatingInput } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { SocialIconConfig } from '../../shared/socialIcons/getSocialIconsConfig';
import { SubStage } from '../stage/SubStage';
import { useSocialIconEntry } from './useSocialIconEntry';
import { useSocialIcons } from './useSocialIcons';

export function EditSocialIconsStage({ type }: { type: SocialLinkType }) {
  const { t } = useTranslation();
  // Asked for a single type, so the flag tells here whether this platform has an icon already.
  const { platforms, hasSocialIcons } = useSocialIcons(type);
  const icon = platforms.find((platform) => platform.type === type);
  // Until the platform is found, a sub-stage with a general title and no form is shown.
  if (!icon) return <SubStage title={t('Profile:editSocialIconStage.addSocialIconTitle')} />;
  return <IconEntry icon={icon} isSaved={hasSocialIcons} />;
}

/**
 * A component of its own, because the entry hook needs an icon and can't be called after an early
 * return in the parent.
 */
function IconEntry({ icon, isSaved }: { icon: SocialIconConfig; isSaved: boolean }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Says whether the icon is added or edited, as in 'Add Snapchat' and 'Edit Email'. The entry
  // hook receives the same title.
  const title = t(
    isSaved ? 'Profile:editSocialIconStage.editLabelTitle' : 'Profile:editSocialIconStage.addLabelTitle',
    {
      label: icon.name,
    },
  );
  const { field, canSave, isRemoving, save, askToRemove } = useSocialIconEntry(icon, title);
  // The field is announced by the platform's name, though its visible label is longer. The removal
  // button appears only for a saved icon, since a new one has nothing to remove.
  return (
    <SubStage title={title}>
      <View style={staticStyles.field}>
        <FloatingInput
          {...field}
          aria-label={icon.name}
          label={t('Profile:editSocialIconStage.enter', { label: icon.label })}
          placeholder={icon.placeholder}
          hidesPlaceholder
          keyboardType={icon.keyboardType}
          autoCapitalize="none"
        />
        <Text style={styles.example}>
          {t('Profile:editSocialIconStage.example', { placeholder: icon.placeholder })}
        </Text>
      </View>
      <Button fullWidth title={t('Profile:editSocialIconStage.save')} disabled={!canSave} onPress={save} />
      {isSaved && (
        <Animated.View entering={FadeIn}>
          <Button
            fullWidth
            type="outline"
            title={t('Profile:editSocialIconStage.removeIcon')}
            isLoading={isRemoving}
            onPress={askToRemove}
          />
        </Animated.View>
      )}
    </SubStage>
  );
}

/**
 * Contains no colours or fonts, so it needs no theme and stays outside the themed styles.
 */
const staticStyles = StyleSheet.create({ field: { gap: Spacing.XS } });

const themedStyles = ThemedStyleSheet.create({
  example: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary, paddingHorizontal: Spacing.MD },
});

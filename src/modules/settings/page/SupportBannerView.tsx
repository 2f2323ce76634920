/*
 * Lets the creator turn the support banner on and pick its cause. SettingsPage waits for the
 * settings and then mounts the form, which keeps one choice for the switch and one for the cause.
 * Each choice writes its own field through mutateAccount. The cause list and the preview sit in a
 * section that is open while the switch is on.
 */
import { Text, View } from 'react-native';
import { isValueOf } from '@/api/enumeration';
import { useTranslation } from '@/i18n/useTranslation';
import { Collapsible, OptionList, RowWithToggle, useChoice } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { BannerPreview } from './BannerPreview';
import { CrisisTypes, offeredCauses } from './causes';
import { DEFAULT_CAUSE } from './settingsFields';
import { SettingsPage, type SettingsFormProps } from './SettingsPage';

/** A banner on the page for a cause that the creator supports. */
export default function SupportBannerView() {
  return <SettingsPage Form={BannerForm} />;
}

function BannerForm({ settings: { donationsActive, causeBanner }, mutateAccount }: SettingsFormProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const choice = useChoice({
    saved: causeBanner ?? undefined,
    save: (value) => mutateAccount({ cause_banner: value }),
    hasOwnQueue: true,
  });
  // With no cause stored, the list shows DEFAULT_CAUSE as selected although nothing has been
  // written yet. Turning the switch writes it, since mutateAccount adds the cached cause or this
  // default to donations_active.
  const cause = choice.value ?? DEFAULT_CAUSE;
  const banner = useChoice({
    saved: donationsActive ?? false,
    save: (isOn) => mutateAccount({ donations_active: isOn }),
    hasOwnQueue: true,
  });

  // A cause outside CrisisTypes gets no preview, and no option in the list matches it.
  return (
    <View>
      <Text style={styles.note}>{t('Settings:supportBannerScreen.subText')}</Text>
      <RowWithToggle
        text={t('Settings:supportBannerScreen.bannerButtonText')}
        checked={banner.value}
        onPress={banner.choose}
      />
      <Collapsible isOpen={banner.value}>
        <View style={styles.causes}>
          <OptionList
            label={t('Settings:supportBannerScreen.bannerButtonText')}
            options={offeredCauses(cause)}
            selected={cause}
            onSelect={choice.choose}
          />
          {isValueOf(CrisisTypes, cause) && <BannerPreview cause={cause} />}
        </View>
      </Collapsible>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  note: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, marginBottom: Spacing.MD },
  causes: { gap: Spacing.MD, paddingTop: Spacing.SM },
});

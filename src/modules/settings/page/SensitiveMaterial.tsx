/*
 * Lets the creator put a content warning before the page, with a switch to turn it on and a list
 * to pick its kind. Both controls work on a single value from useChoice, in which null means no
 * warning, so there is no separate on and off state to keep in step. Each choice is saved through
 * mutateAccount.
 */
import { Text, View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { ContentWarningType } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { OptionList, Switch, useChoice, withLoadingOverlay } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SettingsPage, type SettingsFormProps } from './SettingsPage';

/** The warning that visitors see before the page. Moderation can also set one that isn't among the options. */
const options = [
  { value: ContentWarningType.EighteenPlus, label: 'SensitiveMaterialScreen:options.optionEighteenPlus' },
  { value: ContentWarningType.TwentyOnePlus, label: 'SensitiveMaterialScreen:options.optionTwentyOnePlus' },
  { value: ContentWarningType.TwentyFivePlus, label: 'SensitiveMaterialScreen:options.optionTwentyFivePlus' },
  { value: ContentWarningType.Generic, label: 'SensitiveMaterialScreen:options.optionDefault' },
] as const;

export default function SensitiveMaterial() {
  return <SettingsPage Form={WarningForm} />;
}

/**
 * The saved settings come in as props, and a choice goes out through mutateAccount.
 */
function WarningForm({ settings, mutateAccount }: SettingsFormProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // A missing warning is turned into null, so that the value has just one form for off.
  const warning = useChoice<ContentWarningType | null>({
    saved: settings.contentWarning ?? null,
    // The overlay covers the save. Turning the warning off sends an explicit null, which differs
    // from leaving the field out.
    save: (value) => withLoadingOverlay(() => mutateAccount({ content_warning: value }), t('Global:saving')),
    hasOwnQueue: true,
  });
  // Compares with null and not with the options, so a warning from outside the list still shows
  // the switch as on, with no option selected.
  const isOn = warning.value !== null;

  // Turning the switch on chooses Generic, because a warning needs a kind. An earlier choice isn't
  // brought back: after TwentyOnePlus, switching off and on again gives Generic. The test id
  // contains the state, so tests have to look for the one that applies at that moment. The list is
  // removed when the switch is off, and its exit animation plays on that removal.
  return (
    <>
      <View style={styles.row}>
        <Text style={styles.description}>{t('SensitiveMaterialScreen:description')}</Text>
        <Switch
          testID={`Sensitive Material Switch - ${isOn ? 'ON' : 'OFF'}`}
          value={isOn}
          onValueChange={(on) => warning.choose(on ? ContentWarningType.Generic : null)}
          aria-label={t('SensitiveMaterialScreen:title')}
        />
      </View>
      {isOn && (
        <Animated.View entering={FadeInUp.delay(100).springify()} exiting={FadeOutUp.springify()}>
          <Text role="heading" style={styles.title}>
            {t('SensitiveMaterialScreen:options.title')}
          </Text>
          <OptionList
            label={t('SensitiveMaterialScreen:options.title')}
            options={options.map(({ value, label }) => ({ value, label: t(label) }))}
            selected={warning.value}
            onSelect={warning.choose}
          />
        </Animated.View>
      )}
    </>
  );
}

/**
 * The flex lets the description take the space that the switch leaves, and wrap there.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, flex: 1 },
  title: { ...ThemedFonts.SubH2, marginBottom: Spacing.SM },
});

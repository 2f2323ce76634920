/*
 * Edits one colour in two ways: as text, which `useTextField` checks and saves, or in the picker,
 * which opens as a sub-stage and saves by itself. Both save through `useColorSelector` with the
 * same `payloadOf`. Typed text goes through `toHexColor` before it is checked, compared or sent,
 * so these steps agree on one form of the code.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ErrorWrapper, FloatingInput, useTextField } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ColorUtils } from '@/theme/ColorUtils';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { appearanceEvents } from '../../shared/appearanceEvents';
import type { AppearancePayload } from '../../shared/useAppearance';
import { openSubStage, type ColorKey } from '../AppearanceEditorStore';
import { useColorSelector } from './useColorSelector';

type Props = {
  title: string;
  colorKey: ColorKey;
  /** The data of the "AppearanceUpdatedMobile" event for a saved colour. Without it, none is sent. */
  payloadOf?: (color: string) => AppearancePayload;
};

/**
 * The names of the colours in analytics. `save` looks them up by `colorKey`, so a new `ColorKey`
 * needs an entry here.
 */
const elements = {
  backgroundColor: 'Background Color',
  buttonColor: 'Button Color',
  buttonTextColor: 'Button Font Color',
  buttonShadowColor: 'Button Shadow Color',
  fontColor: 'Font Color',
} as const;

/**
 * Each channel must be above 245: `#F6F6F6` has 246 three times and counts, while `#FFFFF5` has a
 * blue of 245 and doesn't.
 */
const isNearlyWhite = (color: string) => ColorUtils.getRgbColorFromHex(color).every((channel) => channel > 245);

const toHexColor = (text: string) => ColorUtils.normaliseHexColor(text.trim().toUpperCase());

/** One of the page's colours: a field for its hex code, and a swatch that opens the colour picker. */
export function StageColorSelector({ title, colorKey, payloadOf }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { color, isSaving, updateColor } = useColorSelector(colorKey);

  const {
    field: { invalidMessage, ...field },
  } = useTextField({
    recordId: colorKey,
    saved: color,
    // Checks the normalised text, so a code typed as `ff0000`, in small letters and without its
    // `#`, is accepted.
    validate: (text) =>
      ColorUtils.validateHexColor(toHexColor(text)) ? undefined : t('Profile:colorSelectorStage.errorMessage'),
    save,
    hasOwnQueue: true,
  });

  // Typing `#ff0000` while the colour is `#FF0000` ends early, with no request and no event. A
  // repeated save skips that comparison and is sent in any case. Both successful paths return the
  // normalised code as the stored text.
  async function save(text: string, isRepeated: boolean) {
    const newColor = toHexColor(text);
    const stored = { text: newColor };
    // `color` also shows what is being saved, and no longer follows a failure once the field is gone.
    if (newColor === color && !isRepeated) return { stored };
    const result = await updateColor(newColor, payloadOf?.(newColor), isRepeated);
    // A result without data goes back to `useTextField` as it is, and nothing is tracked.
    if (!result.data) return result;
    // This event gets the text as typed, but trimmed and in capitals, whereas `payloadOf` gets the
    // normalised code.
    appearanceEvents.trackProfileThemeCustomised(elements[colorKey], text.trim().toUpperCase());
    return { stored };
  }

  function openPicker() {
    const typed = toHexColor(field.value);
    // The picker starts from the typed code if it is valid, even if it isn't saved yet. For a text
    // such as `zz` it starts from the current colour.
    const value = ColorUtils.validateHexColor(typed) ? typed : color;
    // The picker takes the place of an unfinished text.
    if (value !== typed) field.onChange(value);
    // `payloadOf` goes along, so that a colour saved in the picker sends the same data as a typed
    // one.
    openSubStage({ name: 'ColorSelector', colorKey, value, payloadOf });
  }

  return (
    <View style={staticStyles.section}>
      <Text style={styles.title}>{title}</Text>
      <ErrorWrapper isInvalid={field.isInvalid} invalidMessage={invalidMessage} isIndented={false}>
        <View style={staticStyles.row}>
          <Pressable
            role="button"
            aria-label={`${title}: ${t('Profile:colorSelectorStage.selectColor')}`}
            onPress={openPicker}
            style={[styles.swatch, isNearlyWhite(color) && styles.whiteSwatch, { backgroundColor: color }]}
          />
          <View style={staticStyles.field}>
            <FloatingInput {...field} isLoading={isSaving} aria-label={title} autoCapitalize="characters" />
          </View>
        </View>
      </ErrorWrapper>
    </View>
  );
}

const staticStyles = StyleSheet.create({
  section: { gap: Spacing.SM, paddingHorizontal: Spacing.MD },
  row: { flexDirection: 'row', gap: Spacing.SM },
  field: { flex: 1 },
});

/**
 * `whiteSwatch` comes after `swatch` in the style list, so its border colour replaces the grey one
 * when the swatch is nearly white.
 */
const themedStyles = ThemedStyleSheet.create({
  title: ThemedFonts.SubH2,
  swatch: {
    width: Spacing.XL,
    height: Spacing.XL,
    borderWidth: 1,
    borderColor: ThemedColors.midGrey,
    borderRadius: BorderRadiuses.SM,
  },
  whiteSwatch: { borderColor: ThemedColors.border },
});

import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ErrorWrapper, FloatingInput, useForm } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ColorUtils } from '@/theme/ColorUtils';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useAppearance, type AppearancePayload } from '../../shared/useAppearance';
import { AppearanceStore, useAppearanceStore } from '../../shared/useAppearanceStore';
import { useTrackAppearanceGoldenEvent } from '../../shared/useTrackAppearanceGoldenEvent';
import { openSubStage, type ColorKey } from '../AppearanceEditorStore';
import { storedColor } from './storedColor';

type Props = {
  title: string;
  colorKey: ColorKey;
  /** The data of the "AppearanceUpdatedMobile" event for a saved colour. Without it, none is sent. */
  payloadOf?: (color: string) => AppearancePayload;
};

const elements = {
  backgroundColor: 'Background Color',
  buttonColor: 'Button Color',
  buttonTextColor: 'Button Font Color',
  buttonShadowColor: 'Button Shadow Color',
  fontColor: 'Font Color',
} as const;

const isNearlyWhite = (color: string) => ColorUtils.getRgbColorFromHex(color).every((channel) => channel > 245);

const toHexColor = (text: string) => ColorUtils.normaliseHexColor(text.trim().toUpperCase());

/** One of the page's colours: a field for its hex code, and a swatch that opens the colour picker. */
export function StageColorSelector({ title, colorKey, payloadOf }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const color = useAppearanceStore(storedColor(colorKey));
  const { update } = useAppearance();
  const { trackProfileThemeCustomised } = useTrackAppearanceGoldenEvent();

  const form = useForm({
    recordId: colorKey,
    saved: { text: color },
    validate: ({ text }) => ({
      text: ColorUtils.validateHexColor(toHexColor(text)) ? undefined : t('Profile:colorSelectorStage.errorMessage'),
    }),
    save: ({ text }) => save(text),
    autosave: 'field',
  });

  async function save(text: string) {
    const newColor = toHexColor(text);
    const stored = { text: newColor };
    if (newColor === storedColor(colorKey)(AppearanceStore.getState())) return { stored };
    if (!(await update(colorKey, newColor, payloadOf?.(newColor)))) return false;
    trackProfileThemeCustomised(elements[colorKey], text.toUpperCase());
    return { stored };
  }

  const { invalidMessage, ...field } = form.text('text');
  return (
    <View style={staticStyles.section}>
      <Text style={styles.title}>{title}</Text>
      <ErrorWrapper isInvalid={field.isInvalid} invalidMessage={invalidMessage} isIndented={false}>
        <View style={staticStyles.row}>
          <Pressable
            role="button"
            aria-label={`${title}: ${t('Profile:colorSelectorStage.selectColor')}`}
            onPress={() => openSubStage({ name: 'ColorSelector', colorKey, value: toHexColor(field.value), payloadOf })}
            style={[styles.swatch, isNearlyWhite(color) && styles.whiteSwatch, { backgroundColor: color }]}
          />
          <View style={staticStyles.field}>
            <FloatingInput {...field} accessibilityLabel={title} autoCapitalize="characters" />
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

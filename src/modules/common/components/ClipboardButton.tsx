/*
 * Offers a button or a link that reads the clipboard when pressed. Both looks run the same `paste`
 * function, which hands the text to the caller and then gives a light haptic tick. A refused read
 * ends in an error toast instead, and the caller hears nothing.
 */
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Toast } from '@/core/handles/toast';
import { useTranslation } from '@/i18n/useTranslation';
import { clipboard } from '@/platform/clipboard';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../icons/Icon';
import { Anchor } from './Anchor';
import { Haptics } from './Haptics';

type Props = {
  /** Gets empty text if the clipboard holds none. Not called if the system refuses to paste. */
  onFetchCopiedText: (text: string) => void;
  buttonType?: 'button' | 'link';
  /** Replaces the text of a link. */
  title?: string;
  containerStyles?: StyleProp<ViewStyle>;
};

/** Reads the clipboard, for the field next to it. */
export function ClipboardButton({ onFetchCopiedText, buttonType = 'button', title, containerStyles }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);

  // The read is asynchronous, so the caller's callback runs some time after the press. It is the
  // callback from the render that was pressed, even if the parent has passed another since.
  async function paste() {
    const result = await clipboard.read();
    // Has to come before the callback, so that a refusal isn't taken for an empty clipboard and
    // doesn't clear the caller's field.
    if (result.status === 'refused') return Toast.show({ type: 'error', title: t('Global:pasteRefused') });
    onFetchCopiedText(result.text);
    Haptics.light();
  }

  // The link needs a `View` around it for `containerStyles`, while the button takes them on the
  // pressable itself.
  if (buttonType === 'link') {
    return (
      <View style={[styles.container, containerStyles]}>
        <Anchor testID="clipboard-link" onPress={() => void paste()} style={styles.link}>
          {title ?? t('Global:pasteFromClipboard')}
        </Anchor>
      </View>
    );
  }
  return (
    <Pressable
      testID="clipboard-button"
      role="button"
      onPress={() => void paste()}
      style={({ pressed }) => [styles.container, styles.button, pressed && styles.pressed, containerStyles]}
    >
      <Icon name="clipboard" size={16} />
      <Text style={styles.title}>{t('Global:copyFromClipboard')}</Text>
    </Pressable>
  );
}

/**
 * In the button, `containerStyles` come after `pressed`, so a background color passed by the
 * caller also hides the pressed fill.
 */
const themedStyles = ThemedStyleSheet.create({
  container: { alignSelf: 'flex-start' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SM,
    minHeight: 44,
    paddingHorizontal: Spacing.MD,
    borderRadius: BorderRadiuses.XXL,
    borderWidth: 1,
    borderColor: ThemedColors.buttonSecondaryBorder,
  },
  pressed: { backgroundColor: ThemedColors.selectionHoverFill },
  title: { ...ThemedFonts.SubH2, flexShrink: 1 },
  // Text has no `hitSlop`, so padding makes the 44-point touch target.
  link: { paddingVertical: 16 },
});

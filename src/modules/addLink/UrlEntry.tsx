/*
 * Takes a URL by typing or from the clipboard and passes it to `addNewLink` as a classic link. The
 * text lives here, while the verdict on it comes back from the parent as `unsafeUrl`. The
 * keyboard's go key and the add button both lead to `addUrl`; the clipboard button just fills the
 * field, so the user still has to confirm.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ClipboardButton, FloatingInput, Icon } from '@/modules/common';
import { LinkType } from '@/modules/links/shared/constants';
import { Pressable } from '@/platform/Pressable';
import { urlKeyboardType } from '@/platform/urlKeyboardType';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { AddNewLink } from './useAddLinkAndClose';

type Props = {
  addNewLink: AddNewLink;
  /** The field is marked for as long as it holds this URL. */
  unsafeUrl: string | undefined;
};

/** The URL field and its buttons. It holds the text, so that typing doesn't re-render the catalogue. */
export function UrlEntry({ addNewLink, unsafeUrl }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const [url, setUrl] = useState('');
  // Nothing is trimmed, so a single space counts as filled and can be sent.
  const isEmpty = url === '';

  // The check for an empty field is needed although the button is disabled then, because the
  // keyboard's go key calls this too. The last two arguments say where the link came from; with
  // just one field, the position is fixed at 0.
  function addUrl() {
    // Sent as typed: the service decides what is a URL.
    if (!isEmpty) addNewLink(LinkType.Classic, { url }, 'url_field', 0);
  }

  // The mark follows from comparing the two strings, so there is no state to reset. If
  // "unsafe.example" was refused, typing one more character clears the mark and deleting it brings
  // the mark back. Before any refusal `unsafeUrl` is undefined, which differs from the empty text,
  // so a fresh field isn't marked.
  return (
    <View style={styles.entry}>
      <Text role="heading" style={styles.heading}>
        {t('AddNewLink:enterUrl')}
      </Text>
      <View style={styles.row}>
        <View style={styles.field}>
          <FloatingInput
            label={t('AddNewLink:urlOrApp')}
            value={url}
            onChange={setUrl}
            onSubmitEditing={addUrl}
            isInvalid={url === unsafeUrl}
            invalidMessage={t('AddNewLink:unsafeUrlMessage')}
            autoCapitalize="none"
            keyboardType={urlKeyboardType}
            textContentType="URL"
            returnKeyType="go"
          />
        </View>
        <Pressable
          testID="Add Url Button"
          role="button"
          aria-label={t('AddNewLink:addLink')}
          disabled={isEmpty}
          onPress={addUrl}
          style={({ pressed }) => [styles.add, pressed && styles.pressed, isEmpty && styles.disabled]}
        >
          <Icon name="add" color={isEmpty ? ThemedColors.textDisabled : ThemedColors.iconLinkEditorSelected} />
        </Pressable>
      </View>
      <ClipboardButton onFetchCopiedText={setUrl} />
    </View>
  );
}

/**
 * In the button's style list `disabled` comes after `pressed`, so its background wins if both
 * apply. The field takes the width that the 48-wide button leaves.
 */
const themedStyles = ThemedStyleSheet.create({
  entry: {
    gap: Spacing.SMD,
    marginHorizontal: Spacing.MD,
    paddingTop: Spacing.MD,
    paddingBottom: Spacing.L,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.divider,
  },
  heading: ThemedFonts.SubH1,
  row: { flexDirection: 'row', gap: Spacing.SM },
  field: { flex: 1 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.buttonPrimaryFill,
  },
  pressed: { backgroundColor: ThemedColors.buttonPrimaryFillPressed },
  disabled: { backgroundColor: ThemedColors.buttonPrimaryDisabled },
});

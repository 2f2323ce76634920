/*
 * Edits a header's text in a field of limited length, with a count such as 12/35 below it.
 * `useText` gets the saved title, the function that saves a new one and whether the link has been
 * deleted. Its result drives the field, and the counter reads the same value, so the two can't
 * disagree.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { InlineInput, useText } from '@/modules/common';
import type { Link } from '@/modules/links/shared/Link';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { EditLinkPanel } from '../editorStyles';
import { useIsLinkDeleted } from '../useIsLinkDeleted';
import { useSaveTitle } from './useSaveTitle';

/**
 * Serves as the field's limit, as the number after the slash and as the length at which the count
 * changes colour.
 */
const MAX_LENGTH = 35;

/** The text of a header, centred as on the page, with a character count. */
export function HeaderTitleInput({ link }: { link: Link }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const text = useText({ saved: link.title, save: useSaveTitle(link), isObsolete: useIsLinkDeleted(link.id) });
  // Counts UTF-16 units, not visible characters, so one emoji can add 2 or more.
  const { length } = text.value;
  // At 34 characters the count has its normal colour, and at 35 the error colour, although 35 is
  // still allowed. The slash is hidden from screen readers, which get a full label for each number
  // instead.
  return (
    <>
      <InlineInput
        {...text}
        autoFocus
        isCentered
        maxLength={MAX_LENGTH}
        placeholder={t('LinkEditor:placeholderHeadlineTitle')}
        editButtonText={t('LinkEditor:EditButton')}
      />
      <View style={styles.counter}>
        <Text
          aria-label={t('LinkEditor:numHeadlineChars', { numberOfCharacters: length })}
          style={[styles.count, length >= MAX_LENGTH && styles.full]}
        >
          {length}
        </Text>
        <Text aria-hidden style={styles.count}>
          /
        </Text>
        <Text
          aria-label={t('LinkEditor:maxNumHeadlineChars', { maxNumberOfCharacters: MAX_LENGTH })}
          style={styles.count}
        >
          {MAX_LENGTH}
        </Text>
      </View>
    </>
  );
}

/**
 * `full` holds a colour alone and comes after `count` in the style array, so it replaces that
 * colour and keeps the font.
 */
const themedStyles = ThemedStyleSheet.create({
  counter: { flexDirection: 'row', justifyContent: 'center' },
  count: { ...ThemedFonts.P2, color: EditLinkPanel.headlineWordCountTextColor },
  full: { color: EditLinkPanel.headlineWordCountError },
});

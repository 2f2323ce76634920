/*
 * Renders a controlled search bar: an icon, the input and, while there is a query, a button that
 * empties it. The query belongs to the caller, and both typing and clearing report through
 * `onChangeText`, so the button disappears only once the caller passes back an empty query.
 * `useInput` tracks the focus for the border, and a press elsewhere in the bar goes to its
 * `onPress`.
 */
import { useEffect } from 'react';
import { Pressable, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { TextInput } from '@/platform/TextInput';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { FieldArea } from './FieldArea';
import { useInput } from './useInput';

type Props = Pick<TextInputProps, 'onBlur' | 'onFocus' | 'onSubmitEditing' | 'placeholder' | 'numberOfLines'> & {
  searchQuery: string;
  onChangeText: (text: string) => void;
  /**
   * Applied last, so it can override the bar's own styles, including the border colour of the
   * focused state.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Also takes the focus back whenever the query changes, such as by a press on a suggestion. */
  focusOnMount?: boolean;
};

/**
 * In milliseconds, for the clear button's fade in and fade out alike.
 */
const FADE_DURATION = 160;

/** A search field with a clear button. */
export function SearchBarInput({
  searchQuery,
  onChangeText,
  onBlur,
  onFocus,
  placeholder = '',
  numberOfLines = 1,
  containerStyle,
  focusOnMount = false,
  onSubmitEditing,
}: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  // A search has no invalid state, hence the fixed false. The caller's `onBlur` goes in here,
  // whereas `onFocus` is called separately on the input.
  const { inputRef, isFocused, handleOnFocus, handleOnBlur, onPress } = useInput(false, onBlur);

  // `searchQuery` is a dependency although the effect doesn't read it: a change from "mug" to
  // "stoneware mug" has to run it again and return the focus. Without `focusOnMount` it does
  // nothing.
  useEffect(() => {
    if (focusOnMount) inputRef.current?.focus();
  }, [focusOnMount, searchQuery, inputRef]);

  return (
    <FieldArea
      inputRef={inputRef}
      isEditable
      onPress={onPress}
      style={[styles.field, isFocused && styles.focused, containerStyle]}
    >
      <Icon name="search" size={16} />
      <TextInput
        ref={inputRef}
        role="searchbox"
        aria-label={placeholder || t('Global:search')}
        value={searchQuery}
        onChangeText={onChangeText}
        onFocus={(event) => {
          // Needed beside the caller's handler: without it `isFocused` wouldn't follow, and the
          // border would stay in its default colour.
          handleOnFocus();
          onFocus?.(event);
        }}
        onBlur={handleOnBlur}
        onSubmitEditing={onSubmitEditing}
        placeholder={placeholder}
        placeholderTextColor={getColor(ThemedColors.textSecondary, scheme)}
        numberOfLines={numberOfLines}
        keyboardAppearance={scheme}
        returnKeyType="search"
        autoComplete="off"
        autoCorrect={false}
        style={styles.input}
      />
      {searchQuery !== '' && (
        <Animated.View entering={FadeIn.duration(FADE_DURATION)} exiting={FadeOut.duration(FADE_DURATION)}>
          <Pressable
            role="button"
            aria-label={t('Global:clearSearch')}
            onPress={() => onChangeText('')}
            style={styles.clear}
          >
            <Icon name="cancel" size={18} color={ThemedColors.iconInactive} />
          </Pressable>
        </Animated.View>
      )}
    </FieldArea>
  );
}

/**
 * The border takes 2 of the 48 in height and leaves 46, enough for the clear button's 44. There is
 * padding on the left only, as the button's own width already sets its small icon off from the
 * right edge.
 */
const themedStyles = ThemedStyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingLeft: Spacing.MD,
    borderRadius: BorderRadiuses.SM,
    borderWidth: 1,
    borderColor: ThemedColors.selectionDefaultBorder,
    backgroundColor: ThemedColors.container,
  },
  focused: { borderColor: ThemedColors.formFieldsFocusBorder },
  input: {
    ...ThemedFonts.FieldText,
    flex: 1,
    minWidth: 0,
    // iOS misplaces the text of a one-line input whose line is much taller than its font.
    lineHeight: 18,
    paddingVertical: 0,
    paddingHorizontal: Spacing.SM,
  },
  clear: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});

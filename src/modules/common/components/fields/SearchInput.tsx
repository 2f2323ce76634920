/*
 * Renders a search input in one of two forms, chosen by whether `label` is given. Without it,
 * `SearchBar` builds a bar with its own focus handling; with it, a `FloatingInput` gets a search
 * icon and a clear button. Both share the keyboard and autofill settings and the same
 * `ClearButton`. The text stays with the caller, and clearing is simply a change to an empty
 * string.
 */
import { useEffect } from 'react';
import { StyleSheet, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/Pressable';
import { TextInput } from '@/platform/TextInput';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { FieldArea } from './FieldArea';
import { FloatingInput } from './FloatingInput';
import { useInput } from './useInput';

type SharedProps = { value: string; onChange: (text: string) => void };

type BarProps = SharedProps &
  Pick<TextInputProps, 'onFocus' | 'onSubmitEditing' | 'placeholder'> & {
    /**
     * Tells the two forms apart: checking it for undefined lets TypeScript narrow the props, so
     * the bar's own props can't be combined with a label.
     */
    label?: undefined;
    containerStyle?: StyleProp<ViewStyle>;
    /** Also takes the focus back whenever the value changes, such as by a press on a suggestion. */
    focusOnMount?: boolean;
  };

/**
 * `as const` keeps the literal types; as plain strings, `role` and `returnKeyType` wouldn't fit
 * the input's props.
 */
const textProps = {
  role: 'searchbox',
  returnKeyType: 'search',
  autoComplete: 'off',
  autoCorrect: false,
} as const;

const FADE_DURATION = 160;

/** A search field with a clear button: a bar with a `placeholder`, or with a `label` a field like those of a form. */
export function SearchInput(props: BarProps | (SharedProps & { label: string })) {
  // Compares with undefined, so an empty label still gives the form field. The bar's hooks live in
  // `SearchBar`, since this early return would make hooks below it conditional.
  if (props.label === undefined) return <SearchBar {...props} />;
  const { value, onChange } = props;
  // `props` holds `value`, `onChange` and `label`, and goes straight to the field. `rightIcon` is
  // false for an empty text, so no button is rendered.
  return (
    <FloatingInput
      {...textProps}
      {...props}
      autoCapitalize="none"
      leftIcon={<Icon name="search" size={16} />}
      rightIcon={value !== '' && <ClearButton onPress={() => onChange('')} style={staticStyles.clearInField} />}
    />
  );
}

function SearchBar({
  value,
  onChange,
  onFocus,
  onSubmitEditing,
  placeholder = '',
  containerStyle,
  focusOnMount = false,
}: BarProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  // No arguments: the bar has no invalid state and takes no `onBlur` from the caller.
  const { inputRef, isFocused, handleOnFocus, handleOnBlur, onPress } = useInput();

  // `value` is listed only to run this again on each change. Pressing the clear button also
  // changes it, so with `focusOnMount` the user can go on typing at once.
  useEffect(() => {
    if (focusOnMount) inputRef.current?.focus();
  }, [focusOnMount, value, inputRef]);

  // `textProps` has no label for screen readers, so the placeholder serves as one, with a
  // translated word when it is empty. `containerStyle` comes last and wins over the focused
  // border.
  return (
    <FieldArea
      inputRef={inputRef}
      isEditable
      onPress={onPress}
      style={[styles.bar, isFocused && styles.focused, containerStyle]}
    >
      <Icon name="search" size={16} />
      <TextInput
        {...textProps}
        ref={inputRef}
        aria-label={placeholder || t('Global:search')}
        value={value}
        onChangeText={onChange}
        onFocus={(event) => {
          // Updates the focus flag before the caller hears of the focus.
          handleOnFocus();
          onFocus?.(event);
        }}
        onBlur={handleOnBlur}
        onSubmitEditing={onSubmitEditing}
        placeholder={placeholder}
        placeholderTextColor={getColor(ThemedColors.textSecondary, scheme)}
        keyboardAppearance={scheme}
        style={styles.input}
      />
      {value !== '' && <ClearButton onPress={() => onChange('')} />}
    </FieldArea>
  );
}

/**
 * Mounted only while there is text. The fades are therefore tied to mounting and unmounting, and
 * Reanimated keeps the view on screen until its exit has finished.
 */
function ClearButton({ onPress, style }: { onPress: () => void; style?: ViewStyle }) {
  const { t } = useTranslation();
  return (
    <Animated.View entering={FadeIn.duration(FADE_DURATION)} exiting={FadeOut.duration(FADE_DURATION)} style={style}>
      <Pressable role="button" aria-label={t('Global:clearSearch')} onPress={onPress} style={staticStyles.clear}>
        <Icon name="cancel" size={18} color={ThemedColors.iconInactive} />
      </Pressable>
    </Animated.View>
  );
}

/**
 * No theme colours are needed here, so a plain stylesheet will do. The 44 by 44 area makes the 18
 * wide icon easier to hit, and the negative margin moves the button into the room that the field
 * keeps beside its icon.
 */
const staticStyles = StyleSheet.create({
  clear: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  // The field already leaves room beside its icon.
  clearInField: { marginRight: -Spacing.SM },
});

const themedStyles = ThemedStyleSheet.create({
  bar: {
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
});

/*
 * Wraps the common input as a search field with a button that clears it. The parent owns the text:
 * typing and clearing both go through `onChange`, and the field shows whatever comes back as
 * `value`.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';

type Props = { label: string; value: string; onChange: (text: string) => void };

/** Searches the list below it. */
export function SearchField({ label, value, onChange }: Props) {
  const { t } = useTranslation();
  // The clear button exists only while there is text; clearing reports an empty string, which then
  // removes the button.
  return (
    <FloatingInput
      label={label}
      value={value}
      onChange={onChange}
      leftIcon={<Icon name="search" size={16} />}
      rightIcon={
        value !== '' && (
          <Pressable
            role="button"
            aria-label={t('Global:clearSearch')}
            onPress={() => onChange('')}
            style={styles.clear}
          >
            <Icon name="cancel" size={18} color={ThemedColors.iconInactive} />
          </Pressable>
        )
      }
      returnKeyType="search"
      autoCapitalize="none"
    />
  );
}

/**
 * The 18-point icon gets a touch area of 44 by 44, and the negative margin takes back part of the
 * width this adds.
 */
const styles = StyleSheet.create({
  // The field already leaves room beside its icon.
  clear: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginRight: -Spacing.SM },
});

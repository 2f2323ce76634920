/*
 * Wraps the common input with what a path needs: a fixed prefix of icon and base URL, a label and
 * no automatic capitals. Value, messages and change handler come from the caller.
 */
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { Environment } from '@/core/settings/Environment';
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** The field for a short link's path, behind the fixed part of its URL. */
export function PathInput(props: ComponentProps<typeof FloatingInput>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The caller's props are spread first, so the ones set here win. Capitals are valid in a path,
  // so one added by the keyboard would pass the format check unnoticed.
  return (
    <FloatingInput
      {...props}
      aria-label={t('ShareLinkScreens:customize.heading')}
      placeholder="-PuTRqgB"
      autoCapitalize="none"
      prefix={
        <>
          <Icon name="link" size={16} color={ThemedColors.iconInactive} />
          <Text numberOfLines={1} ellipsizeMode="head" style={styles.base}>
            {`${Environment.CORVA_SERVICE_ENDPOINT}/`}
          </Text>
        </>
      }
    />
  );
}

/**
 * The width limit leaves room for typing. A longer base URL is cut at its start, so the part next
 * to the path stays readable.
 */
const themedStyles = ThemedStyleSheet.create({
  base: {
    ...ThemedFonts.FieldText,
    maxWidth: '55%',
    marginLeft: Spacing.SM,
    lineHeight: 18,
    color: ThemedColors.textSecondary,
  },
});

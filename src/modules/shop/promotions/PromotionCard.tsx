import type { ComponentProps, ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Icon, IconButton } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { Shadows } from '@/theme/Shadows';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  /** Across the top of the card. */
  picture: ReactNode;
  title: string;
  description: string;
  actions: readonly ComponentProps<typeof Button>[];
  onDismiss?: () => void;
  /** While an answer is saved, a second one can't be given. */
  isSaving?: boolean;
};

/** A card that suggests a next step. */
export function PromotionCard({ picture, title, description, actions, onDismiss, isSaving = false }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.card}>
      {picture}
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      <View style={styles.actions}>
        {actions.map((action) => (
          <Button
            key={action.title}
            type="outline"
            fullWidth
            disabled={isSaving}
            {...action}
            titleStyles={[styles.buttonTitle, action.titleStyles]}
          />
        ))}
      </View>
      {onDismiss && (
        <IconButton
          size="xsm"
          icon={<Icon name="close" size={16} />}
          accessibilityLabel={t('Global:close')}
          disabled={isSaving}
          onPress={onDismiss}
          wrapperStyles={styles.close}
        />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  card: {
    ...Shadows.Light,
    overflow: 'hidden',
    gap: Spacing.L,
    margin: Spacing.MD,
    paddingBottom: Spacing.L,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
  texts: { gap: Spacing.SM, paddingHorizontal: Spacing.L },
  title: { ...ThemedFonts.H1, textAlign: 'center' },
  description: { ...ThemedFonts.P1, textAlign: 'center', color: ThemedColors.textSecondary },
  actions: { gap: Spacing.SM, paddingHorizontal: Spacing.L },
  buttonTitle: { fontFamily: FontFamily.Regular },
  close: { position: 'absolute', top: Spacing.SM, right: Spacing.SM, backgroundColor: 'transparent' },
});

/*
 * Renders a card with an illustration, a heading, a description and a column of buttons, plus a
 * close button if it can be dismissed. The picture's name selects a scene, which supplies the
 * illustration's background colour and also decides the colour of the close button. The card holds
 * no state; the caller reports through isSaving that an answer is being saved, which disables the
 * buttons.
 */
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { Button, CloseButton } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { Shadows } from '@/theme/Shadows';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { scenes, type Scene, type ShopSceneName } from '../shared/illustrations/scenes';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';

type Props = {
  picture: ShopSceneName;
  title: string;
  description: string;
  /**
   * Titles must be unique within a card, as they serve as React keys. An action's own props are
   * spread over the card's defaults, so one that sets disabled replaces the lock by isSaving and
   * has to take saving into account itself. Its titleStyles are the exception: they are added
   * after the card's title style.
   */
  actions: readonly ComponentProps<typeof Button>[];
  /**
   * Without it the card has no close button, and can be left only through its actions.
   */
  onDismiss?: () => void;
  /** While an answer is saved, a second one can't be given. */
  isSaving?: boolean;
};

/** A card that suggests a next step. */
export function PromotionCard({ picture, title, description, actions, onDismiss, isSaving = false }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // A scene may come without a panel colour. The picture then stands on the card's own background,
  // and the close button keeps its default colour instead of the one for light backgrounds.
  const scene: Scene = scenes[picture];
  return (
    <View style={styles.card}>
      <View style={[styles.panel, { backgroundColor: scene.panel }]}>
        <View style={styles.picture}>
          <ShopIllustration name={picture} />
        </View>
      </View>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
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
        <CloseButton
          iconSize={16}
          color={scene.panel ? ThemedColors.iconOnLightBackground : undefined}
          disabled={isSaving}
          onPress={onDismiss}
          wrapperStyles={styles.close}
        />
      )}
    </View>
  );
}

/**
 * The hidden overflow clips the coloured panel to the card's rounded corners. The close button is
 * positioned absolutely, so it lies over the panel and takes no room in the column, and its
 * transparent background lets the panel show through.
 */
const themedStyles = ThemedStyleSheet.create({
  card: {
    ...Shadows.Light,
    overflow: 'hidden',
    gap: Spacing.L,
    marginHorizontal: Spacing.MD,
    marginBottom: Spacing.MD,
    paddingBottom: Spacing.L,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
  panel: { alignItems: 'center', padding: Spacing.MD },
  picture: { width: '58%', aspectRatio: 1 },
  texts: { gap: Spacing.SM, paddingHorizontal: Spacing.L },
  title: { ...ThemedFonts.H1, lineHeight: 26, textAlign: 'center' },
  description: { ...ThemedFonts.P1, textAlign: 'center', color: ThemedColors.textSecondary },
  actions: { gap: Spacing.SM, paddingHorizontal: Spacing.L },
  buttonTitle: { fontFamily: FontFamily.Regular },
  close: { position: 'absolute', top: Spacing.SM, right: Spacing.SM, backgroundColor: 'transparent' },
});

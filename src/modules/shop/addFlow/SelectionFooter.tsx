/*
 * Shows a bar with thumbnails, a text and a Done button for as long as something is selected. The
 * exported component mounts the bar only when the content isn't empty, and that mounting and
 * unmounting is what plays the slide in and out.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Text, View } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/modules/common';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SelectedContentImages } from './SelectedContentImages';

type Props = ComponentProps<typeof SelectedContentImages> & {
  /** Says how much is selected. */
  text: string;
  /**
   * Without it the thumbnails and the text are a plain view that can't be pressed.
   */
  onPressContent?: () => void;
  onDone: () => void;
  /** Names what is selected in the event of the Done button. */
  interactionFeatures: Record<string, unknown>;
};

/** Shows what the user has selected, and finishes the selection. Place it last in a view that fills the screen. */
export const SelectionFooter = (props: Props) => props.content.length > 0 && <Footer {...props} />;

/**
 * Kept apart from SelectionFooter so that the check for empty content can come before the hooks.
 */
function Footer({ content, text, onPressContent, onDone, interactionFeatures }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // A specific paddingBottom replaces the general padding on that side, so the usual spacing is
  // added to the inset again.
  const { bottom } = useSafeAreaInsets();
  // The event's features come from a function, so createdAt is the time of that call and not of
  // the render. The caller's features are spread last and can override the title.
  return (
    <Animated.View
      entering={SlideInDown}
      exiting={SlideOutDown}
      style={[styles.footer, { paddingBottom: bottom + Spacing.MD }]}
    >
      <Content onPress={onPressContent}>
        <SelectedContentImages content={content} />
        <Text style={styles.text}>{text}</Text>
      </Content>
      <Button
        title={t('Shop:add.product.addedProductsFooter.doneButton')}
        onPress={onDone}
        extraInteractionFeatures={() => ({
          eventTitle: 'AddProduct',
          createdAt: new Date().toUTCString(),
          ...interactionFeatures,
        })}
      />
    </Animated.View>
  );
}

function Content({ onPress, children }: { onPress?: () => void; children: ReactNode }) {
  const styles = useThemedStyleSheet(themedStyles);
  if (!onPress) return <View style={styles.content}>{children}</View>;
  return (
    <TouchableOpacity role="button" onPress={onPress} style={styles.content}>
      {children}
    </TouchableOpacity>
  );
}

/**
 * The content takes the width that the button leaves, so a long text wraps beside it.
 */
const themedStyles = ThemedStyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.MD,
    padding: Spacing.MD,
    borderTopWidth: 1,
    borderColor: ThemedColors.buttonSecondaryBorder,
    backgroundColor: ThemedColors.buttonSecondaryFill,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  text: { ...ThemedFonts.SubH1, flex: 1 },
});

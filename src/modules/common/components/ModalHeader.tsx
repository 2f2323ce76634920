import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { findText } from '@/i18n/findText';
import { useTranslation } from '@/i18n/useTranslation';
import { platform } from '@/platform/device';
import { hitSlopProps } from '@/platform/hitSlop';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { BackButtonIcon } from './BackButton';
import { DragHandle } from './DragHandle';

type Props = {
  /** A translation key, or the literal title. */
  title?: string;
  closeButtonType?: 'none' | 'close' | 'back';
  onPress?: () => void;
  rightElement?: ReactNode;
  isDragHandleVisible?: boolean;
  /** Positions the header over the content, with a transparent background. */
  headerTransparent?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  headerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
  /** How many lines a long title may take. */
  titleLines?: number;
};

/** The header of screens presented as modals, and of sheets that fill the screen. Lower sheets have a `SheetHeader`. */
export function ModalHeader({
  title,
  closeButtonType = 'none',
  onPress,
  rightElement,
  isDragHandleVisible = true,
  headerTransparent = false,
  containerStyles,
  headerStyles,
  titleStyles,
  titleLines = 1,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // Also re-renders the title when the language changes, which `findText` alone wouldn't.
  const { t } = useTranslation();
  const hasIcon = closeButtonType !== 'none';
  const labels = { none: undefined, close: t('Global:close'), back: t('Global:back') };
  return (
    <View style={[styles.container, headerTransparent && styles.transparent, containerStyles]}>
      {platform === 'ios' && isDragHandleVisible && <DragHandle />}
      <View style={[styles.header, headerStyles]}>
        <TouchableOpacity
          // Without an icon the area stays pressable, but keyboards and screen readers skip it.
          aria-hidden={!hasIcon}
          focusable={hasIcon}
          role="button"
          aria-label={labels[closeButtonType]}
          testID="modal-header-icon"
          {...hitSlopProps(Spacing.SMD)}
          onPress={onPress}
          style={styles.side}
        >
          {hasIcon && <BackButtonIcon isCloseButton={closeButtonType === 'close'} />}
        </TouchableOpacity>
        <View style={styles.middle}>
          {title !== undefined && (
            <Text
              role="heading"
              numberOfLines={titleLines}
              maxFontSizeMultiplier={maxFixedFontScale}
              style={[styles.title, titleStyles]}
            >
              {findText(title) ?? title}
            </Text>
          )}
        </View>
        <View style={[styles.side, styles.right]}>{rightElement}</View>
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  container: { alignItems: 'center', backgroundColor: ThemedColors.container },
  transparent: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 999,
    width: '100%',
    backgroundColor: 'transparent',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    padding: Spacing.MD,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.border,
  },
  side: { width: 50, minHeight: 24, justifyContent: 'center' },
  middle: { flex: 1 },
  right: { alignItems: 'flex-end' },
  title: {
    ...ThemedFonts.SubH1,
    color: ThemedColors.textSecondary,
    textAlign: platform === 'ios' ? 'center' : 'left',
  },
});

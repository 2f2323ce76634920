/*
 * Fills the screen with an illustration, a title and a description for one kind of group, above a
 * button that dismisses it. Texts, picture and panel colour are all found by names built from
 * `kind`. It keeps no record of having been seen: `onDismiss` leaves that to the parent.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, ScreenFrame, usePressHold } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { GroupKind } from '../shared/GroupKind';
import { scenes, type Scene } from '../shared/illustrations/scenes';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';

type Props = { kind: GroupKind; onDismiss: () => void };

/** A low screen gets a smaller picture, so that all the text shows above the button. */
const textAndBarsHeight = 364;

/** What collections or posts are for, before the creator makes the first one. `useTutorial` says when. */
export function Tutorial({ kind, onDismiss }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Follows the window, so the picture is sized again when the device is turned or the window is
  // resized.
  const { height } = useWindowDimensions();
  usePressHold();
  // `as const` keeps the literal type, such as 'postTutorial', so the compiler checks that each
  // kind has a scene of that name.
  const picture = `${kind}Tutorial` as const;
  const { panel }: Scene = scenes[picture];
  // The picture is 304 high from a window height of 668 upwards, as 668 - 364 = 304. In a window
  // 600 high it shrinks to 236, and the texts keep their room.
  return (
    <ScreenFrame
      style={styles.screen}
      footer={<Button fullWidth title={t(`Shop:${kind}.tutorial.next`)} onPress={onDismiss} />}
    >
      <View style={[styles.picture, { height: Math.min(304, height - textAndBarsHeight), backgroundColor: panel }]}>
        <ShopIllustration name={picture} />
      </View>
      <View style={styles.message}>
        <Text role="heading" style={styles.title}>
          {t(`Shop:${kind}.tutorial.title`)}
        </Text>
        <Text style={styles.description}>{t(`Shop:${kind}.tutorial.description`)}</Text>
      </View>
    </ScreenFrame>
  );
}

/**
 * The text column takes the full width up to 480 and is then centred, so that lines stay readable
 * on a tablet.
 */
const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  picture: { paddingVertical: Spacing.MD },
  message: { gap: Spacing.MD, alignSelf: 'center', width: '100%', maxWidth: 480, padding: Spacing.L },
  title: { ...ThemedFonts.SubH0, lineHeight: 30, textAlign: 'center' },
  description: { ...ThemedFonts.P1, color: ThemedColors.textSecondary, textAlign: 'center' },
});

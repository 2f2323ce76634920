/*
 * Draws a dismissible card with a heading, a short text and a button beside an illustration. The
 * card keeps no state: the close button calls onDismiss, so the parent decides whether the card is
 * still shown. The main button opens the AddNewUgc route and leaves the card undismissed, so
 * coming back without a post can show it again.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, CloseButton } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';

/** Explains posts to a creator who has none. */
export function CreateShoppablePostCard({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.card}>
      <View style={styles.message}>
        <Text role="heading" style={styles.title}>
          {t('Shop:myShop.createShoppablePost.title')}
        </Text>
        <Text style={styles.description}>{t('Shop:myShop.createShoppablePost.description')}</Text>
        <Button
          title={t('Shop:myShop.createShoppablePost.button')}
          onPress={() => navigateTo(RootRoutes.AddNewUgc, {})}
          containerStyles={styles.button}
        />
      </View>
      <View style={styles.picture}>
        <ShopIllustration name="shoppablePost" />
      </View>
      <CloseButton
        iconSize={16}
        color={ThemedColors.iconOnLightBackground}
        onPress={onDismiss}
        wrapperStyles={styles.close}
      />
    </View>
  );
}

/**
 * Text and picture share the width that padding and gap leave, in the ratio 1.6 to 1: of 260
 * points the message gets 160 and the picture 100, and the aspect ratio of 0.8 then makes the
 * picture 100 / 0.8 = 125 high. The close button is positioned absolutely, so it takes nothing
 * from that split and lies over the corner.
 */
const themedStyles = ThemedStyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SM,
    marginHorizontal: Spacing.MD,
    padding: Spacing.MD,
    borderRadius: Spacing.MD,
    backgroundColor: ThemedColors.backgroundOnboarding,
  },
  message: { flex: 1.6, gap: Spacing.SM },
  title: { ...ThemedFonts.SubH1, color: ThemedColors.textOnContainer },
  description: { ...ThemedFonts.P2, color: ThemedColors.textOnContainer },
  button: { marginTop: Spacing.SM, backgroundColor: ThemedColors.buttonOnboarding },
  picture: { flex: 1, aspectRatio: 0.8 },
  close: { position: 'absolute', top: 0, right: 0, backgroundColor: Colors.Transparent },
});

/*
 * Renders a preview of the support banner for the chosen cause: logo, title, text and a link to
 * learn more. The logo and the link come from donationContent, the words from translations named
 * after the cause. Voter registration has a look and a link text of its own, while the other
 * causes share theirs.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Anchor } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { CrisisTypes, donationContent } from './causes';

/** The banner as visitors see it, and where it leads. */
export function BannerPreview({ cause }: { cause: CrisisTypes }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Renamed with a capital letter, because JSX takes a lower-case tag for a built-in element and
  // not for a component.
  const { img: Logo, learnMoreLinkUrl } = donationContent[cause];
  // This one comparison decides the background, the text colour and the wording of the link, so
  // the three can't disagree.
  const isLandingPage = cause === CrisisTypes.VOTER_REGISTRATION;
  const textColor = isLandingPage ? styles.textOnLight : styles.text;

  // For other causes the second style is false, which React Native skips. The cause is part of the
  // keys for title and text, so a new cause needs both translations besides its entry in
  // donationContent.
  return (
    <View style={[styles.box, isLandingPage && styles.lightBox]}>
      <Logo />
      <Text style={[styles.title, textColor]}>{t(`Settings:supportBannerScreen.bannerTitle.${cause}`)}</Text>
      <Text style={[styles.paragraph, textColor]}>{t(`Settings:supportBannerScreen.bannerText.${cause}`)}</Text>
      <Text style={[styles.paragraph, styles.learnMore, textColor]}>
        {t('Settings:supportBannerScreen.learnMoreLabel')}{' '}
        <Anchor style={textColor} onPress={() => Linking.openURL(learnMoreLinkUrl)}>
          {t(
            isLandingPage
              ? 'Settings:supportBannerScreen.learnMoreLinkTextLandingPage'
              : 'Settings:supportBannerScreen.learnMoreLinkTextCorvessa',
          )}
        </Anchor>
      </Text>
    </View>
  );
}

/**
 * lightBox replaces nothing but the background, which is why it has to come after box. The opacity
 * of learnMore dims the whole line, the link included.
 */
const themedStyles = ThemedStyleSheet.create({
  box: {
    alignItems: 'center',
    gap: Spacing.SMD,
    padding: Spacing.L,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.secondary,
  },
  lightBox: { backgroundColor: Colors.LightGrey },
  title: { ...ThemedFonts.SubH1, textAlign: 'center' },
  paragraph: { ...ThemedFonts.P2, textAlign: 'center' },
  learnMore: { opacity: 0.65 },
  text: { color: ThemedColors.textOnBackground },
  textOnLight: { color: ThemedColors.textOnPrimary },
});

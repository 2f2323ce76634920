/*
 * Presents the offer of the planning app in a modal: a picture, a description with a list of
 * benefits, and a footer with the button and the terms. Accepting hands over to
 * acceptSocialPlanner, which remembers the choice and opens the site, and then leaves the screen.
 * Closing the modal by other means doesn't go through accept, so the choice isn't stored.
 */
import { useNavigation } from '@react-navigation/native';
import { Text, View } from 'react-native';
import { appLinks } from '@/core/settings/appLinks';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { Anchor, Button, Icon, ModalScreen, ScreenFrame } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PlannerPicture } from './PlannerPicture';
import { acceptSocialPlanner } from './socialPlanner';

/** Offers the partner's app for planning posts. */
export default function SocialPlannerView() {
  // While t gives one text, list gives several, which are mapped to rows below.
  const { t, list } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const navigation = useNavigation();
  // Storing the choice isn't awaited, so goBack follows at once and the screen closes even if the
  // storage fails.
  const accept = () => {
    acceptSocialPlanner();
    navigation.goBack();
  };
  // ModalScreen is given the translation key of its title, whereas the button and the texts get
  // translated strings. The footer is handed to ScreenFrame separately from the content, which
  // keeps the button and the terms apart from the text above. Each benefit serves as its own React
  // key, so no two in a translation may be the same.
  return (
    <ModalScreen
      title="Settings:socialPlannerGroup.modalTitle"
      closeButtonType="close"
      headerStyles={styles.header}
      titleStyles={styles.headerTitle}
      titleLines={2}
    >
      <ScreenFrame
        showsVerticalScrollIndicator={false}
        hasFooterDivider
        contentContainerStyle={styles.content}
        footer={
          <View style={styles.footer}>
            <Button fullWidth title={t('Settings:socialPlannerGroup.modalContent.buttonTitle')} onPress={accept} />
            <Terms />
          </View>
        }
      >
        <View style={styles.picture}>
          <PlannerPicture />
        </View>
        <Text role="heading" style={styles.title}>
          {t('Settings:socialPlannerGroup.modalContent.title')}
        </Text>
        <Text style={styles.text}>{t('Settings:socialPlannerGroup.modalContent.description')}</Text>
        <Text style={styles.subtitle}>{t('Settings:socialPlannerGroup.modalContent.subTitle')}</Text>
        <View style={styles.list}>
          {list('Settings:socialPlannerGroup.modalContent.listItems').map((item) => (
            <View key={item} style={styles.item}>
              <View style={styles.check}>
                <Icon name="check" size={16} strokeWidth={3} color={ThemedColors.iconLinkEditorActive} />
              </View>
              <Text style={styles.itemText}>{item}</Text>
            </View>
          ))}
        </View>
        <Text style={styles.text}>{t('Settings:socialPlannerGroup.modalContent.conclusion')}</Text>
      </ScreenFrame>
    </ModalScreen>
  );
}

/**
 * The small print under the button, with links to the terms of use and the privacy policy inside
 * the sentence.
 */
function Terms() {
  const styles = useThemedStyleSheet(themedStyles);
  // Anchors are made without text of their own. The numbers 1 and 3 tie them to their places in
  // the translated sentence, so a change to its structure has to be matched here.
  const linkTo = (url: string) => <Anchor style={styles.termsLink} onPress={() => Linking.openURL(url)} />;
  return (
    <Text style={styles.terms}>
      <RichText
        text="Settings:socialPlannerGroup.modalContent.termsAndConditions"
        components={{ 1: linkTo(appLinks.TAVREL_TERMS_OF_USE), 3: linkTo(appLinks.TAVREL_PRIVACY_POLICY) }}
      />
    </Text>
  );
}

/**
 * The aspect ratio of picture gives the illustration its height, as it fills its parent. In title
 * the line height follows the spread font and so replaces the font's own. The flex of itemText
 * keeps a long benefit wrapping beside its check mark instead of running out of the row.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { borderBottomWidth: 0 },
  headerTitle: { ...ThemedFonts.SubH2, color: ThemedColors.textSecondary },
  content: { gap: Spacing.MD, paddingHorizontal: Spacing.MD, paddingBottom: Spacing.MD },
  picture: { aspectRatio: 16 / 9 },
  title: { ...ThemedFonts.H1, lineHeight: 26 },
  text: ThemedFonts.P2,
  subtitle: ThemedFonts.SubH1,
  list: { gap: Spacing.SM },
  item: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.SM },
  // As high as the first line of the text.
  check: { height: ThemedFonts.P2.lineHeight, justifyContent: 'center' },
  itemText: { ...ThemedFonts.P2, flex: 1 },
  footer: { gap: Spacing.SMD, paddingVertical: Spacing.SMD },
  terms: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary, textAlign: 'center', marginHorizontal: Spacing.MD },
  termsLink: { fontSize: ThemedFonts.Micro.fontSize, color: ThemedColors.textSecondary },
});

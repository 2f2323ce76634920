import type { ReactNode } from 'react';
import { ScrollView, StatusBar, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  /** The text at the top left that leads back. */
  link?: { title: string; onPress: () => void };
  /** Above the title. */
  heading?: ReactNode;
  title: string;
  description: string;
  /** Its width is 0.8 of its height. */
  picture: ReactNode;
  footer: ReactNode;
  /** The texts are white, otherwise black: the backgrounds are the same in both schemes. */
  isOnDarkBackground?: boolean;
};

/** A page of the shop's onboarding. The picture takes the space that the texts and the buttons leave. */
export function OnboardingPage({
  link,
  heading,
  title,
  description,
  picture,
  footer,
  isOnDarkBackground = false,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const color = isOnDarkBackground ? styles.light : styles.dark;
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle={isOnDarkBackground ? 'light-content' : 'dark-content'} />
      <View style={styles.header}>
        {link && (
          <Pressable role="button" onPress={link.onPress} style={styles.link}>
            <Text maxFontSizeMultiplier={maxFixedFontScale} style={[styles.linkText, color]}>
              {link.title}
            </Text>
          </Pressable>
        )}
      </View>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <View style={styles.texts}>
          {heading}
          <Text role="heading" maxFontSizeMultiplier={maxFixedFontScale} style={[styles.title, color]}>
            {title}
          </Text>
          <Text style={[styles.description, color]}>{description}</Text>
        </View>
        <View style={styles.space}>
          <View style={styles.picture}>{picture}</View>
        </View>
      </ScrollView>
      <View style={styles.footer}>{footer}</View>
    </SafeAreaView>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1 },
  header: { flexDirection: 'row', height: 44, paddingHorizontal: Spacing.SM },
  link: { justifyContent: 'center', minWidth: 44, paddingHorizontal: Spacing.SM },
  linkText: ThemedFonts.Button2,
  light: { color: ThemedColors.textOnLightContainer },
  dark: { color: ThemedColors.textOnContainer },
  content: { flexGrow: 1, paddingHorizontal: Spacing.MD },
  texts: { alignItems: 'center', gap: Spacing.SMD },
  title: { ...ThemedFonts.H0, textAlign: 'center' },
  description: { ...ThemedFonts.P1, maxWidth: 300, textAlign: 'center' },
  space: { flex: 1, alignItems: 'center', minHeight: 160, marginVertical: Spacing.MD },
  // Absolute, so that the picture's own size doesn't make the page scroll.
  picture: { position: 'absolute', justifyContent: 'center', height: '100%', maxWidth: '100%', aspectRatio: 0.8 },
  footer: { gap: Spacing.SM, paddingHorizontal: Spacing.MD, paddingBottom: Spacing.MD },
});

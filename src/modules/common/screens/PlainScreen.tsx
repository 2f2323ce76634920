/*
 * Shows a picture and a title in the middle of the screen, with a back button below them when
 * there is a screen to go back to. The title is looked up as a text first and otherwise shown as
 * it was passed.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { findText } from '@/i18n/findText';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Button } from '../components/Button';
import { Illustration } from '../illustrations/Illustration';

/** A placeholder for a screen that isn't built yet. Takes a text key or a plain title. */
export const plainScreen = (title: string) => () => <PlainScreen title={title} />;

/**
 * The lookup falls back on null or undefined alone, so an empty text that `findText` returned
 * would stay empty. Only the bottom inset is applied here; the top is left to what surrounds the
 * screen.
 */
export function PlainScreen({ title }: { title: string }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { getState, goBack } = useNavigation<NavigationProp<ParamListBase>>();
  // Looks at the navigator that directly holds this screen. The first screen of a stack has index
  // 0 and gets no button, the next one has index 1 and gets it. A tab gets none whatever its
  // index, because its navigator's type isn't `stack`.
  const isPushed = getState().type === 'stack' && getState().index > 0;
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <View style={styles.content}>
        <Illustration name="computer" />
        <Text accessibilityRole="header" style={styles.title}>
          {findText(title) ?? title}
        </Text>
      </View>
      {isPushed && <Button fullWidth type="outline" title={t('Global:back')} onPress={goBack} />}
    </SafeAreaView>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, padding: Spacing.L, backgroundColor: ThemedColors.background },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.L },
  title: { ...ThemedFonts.SubH0, lineHeight: 30, textAlign: 'center' },
});

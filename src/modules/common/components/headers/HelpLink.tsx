/*
 * Renders a help icon as a link, which on press navigates to the web view route with the given
 * URL, presented as a modal.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { hitSlopProps } from '@/platform/hitSlop';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { Spacing } from '@/theme/Sizes';
import { Icon } from '../../icons/Icon';

/**
 * href is the URL itself, not a translation key: HeaderHelpLink translates its key before passing
 * it on. containerStyles come after the default style, so they win where both set a property.
 */
type Props = { href: string; size?: number; containerStyles?: StyleProp<ViewStyle>; testID?: string };

/** A question mark that opens a page of the help centre within the app. */
export function HelpLink({ href, size = 16, containerStyles, testID = 'Question Mark' }: Props) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  return (
    <TouchableOpacity
      testID={testID}
      role="link"
      aria-label={t('Global:learnMore')}
      {...hitSlopProps(Spacing.SMD)}
      onPress={() => navigate(RootRoutes.Webview, { url: href, presentation: 'modal' })}
      style={[styles.container, containerStyles]}
    >
      <Icon name="help" size={size} />
    </TouchableOpacity>
  );
}

/**
 * The padding adds to the icon's size on every side, which is why HeaderHelpLink takes it back on
 * the right with a negative margin.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', padding: Spacing.SM },
});

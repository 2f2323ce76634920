/*
 * Offers a share icon in two forms. `UnderlayShareLinkButton` draws it and leaves the action to
 * `onSharePressed`; `ShareLinkButton` builds on it, opening the share route with the whole link
 * object as a parameter and using the title as the `subject`.
 */
import { type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { ShareLinkRoutes } from '@/navigation/routes/nestedRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import type { Link } from '../Link';

type StyleProps = { style?: StyleProp<ViewStyle>; color?: ThemedColor; shouldUseSmallIcon?: boolean };

/** Opens the share screen for one link. */
export function ShareLinkButton({ link, ...styleProps }: StyleProps & { link: Link }) {
  return (
    <UnderlayShareLinkButton
      {...styleProps}
      subject={link.title}
      onSharePressed={() => navigateTo(RootRoutes.ShareLink, { screen: ShareLinkRoutes.Main, params: { link } })}
    />
  );
}

type Props = StyleProps & {
  /**
   * Without it the button is still drawn, and a press does nothing.
   */
  onSharePressed?: () => void;
  /** Added to the accessibility label, so that screen readers announce which link is shared. */
  subject?: string | null;
};

/**
 * A null or empty `subject` is filtered out of the label, which is then the bare header text
 * without a trailing colon.
 */
export function UnderlayShareLinkButton({
  style,
  color = ThemedColors.iconLinkEditorDefault,
  shouldUseSmallIcon = false,
  onSharePressed,
  subject,
}: Props) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      role="button"
      aria-label={[t('ShareScreens:shareLinkHeader'), subject].filter(Boolean).join(': ')}
      onPress={onSharePressed}
      style={style}
    >
      <Icon name="share" size={shouldUseSmallIcon ? 20 : 24} color={color} />
    </TouchableOpacity>
  );
}

import { TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { ShareLinkRoutes } from '@/navigation/routes/nestedRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import type { Link } from '../Link';

type Look = { style?: StyleProp<ViewStyle>; color?: ThemedColor; shouldUseSmallIcon?: boolean };

/** Opens the ways to share one link. */
export function ShareLinkButton({ link, ...look }: Look & { link: Link }) {
  return (
    <UnderlayShareLinkButton
      {...look}
      subject={link.title}
      onSharePressed={() => navigateTo(RootRoutes.ShareLink, { screen: ShareLinkRoutes.Main, params: { link } })}
    />
  );
}

type Props = Look & {
  onSharePressed?: () => void;
  /** What is shared, for those who can't see beside what the button stands. */
  subject?: string | null;
};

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
      accessibilityRole="button"
      accessibilityLabel={[t('ShareScreens:shareLinkHeader'), subject].filter(Boolean).join(': ')}
      onPress={onSharePressed}
      style={style}
    >
      <Icon name="share" size={shouldUseSmallIcon ? 20 : 24} color={color} />
    </TouchableOpacity>
  );
}

/*
 * Draws a banner from a catalogue section in one of two forms that share the same content. The
 * rounded form can be pressed, which tracks the press and opens the banner's layout with the
 * section and the add mode; the full-width form is a plain view. The section's colour serves
 * twice, as the background and to choose the colour of the texts on it.
 */
import { Text, View } from 'react-native';
import { Icon, PressableHighlight } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { RemoteImage } from '@/platform/RemoteImage';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ColorUtils } from '@/theme/ColorUtils';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { AddMode } from '../../shared/AddMode';
import type { BannerSection } from '../../shared/catalogueSections';
import { trackPress } from '../../trackPress';

type Props = {
  section: BannerSection;
  /** A rounded one leads to a layout of its own. One of full width is the title of that layout. */
  catalogBannerType?: 'FULL_WIDTH' | 'ROUNDED';
  /**
   * Goes along to the next screen, so that an add flow carries on there.
   */
  addMode?: AddMode;
};

/** A picture with a title, in the colour that the service chose. */
export function CatalogBanner({ section, catalogBannerType = 'FULL_WIDTH', addMode }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // Without a colour from the section, this adds nothing and the theme's background in
  // `styles.banner` remains. It stands last in the style arrays, because later styles win.
  const background = section.backgroundColor && { backgroundColor: section.backgroundColor };
  const content = <BannerContent section={section} isPressable={catalogBannerType === 'ROUNDED'} />;
  // Returning here leaves the full-width form without a press handler, so the title of a layout
  // can't open that layout again.
  if (catalogBannerType === 'FULL_WIDTH') return <View style={[styles.banner, background]}>{content}</View>;

  // Passes on the whole section and not just its id, which lets the next screen show the banner
  // while its collections are still loading or have failed.
  function openLayout() {
    trackPress('CatalogBanner', { addMode: addMode?.type });
    navigateTo(RootRoutes.ShopCatalogBannerList, { section, addMode });
  }

  // The outer view has the rounded corners, and its `overflow` clips the picture and the press
  // highlight to them.
  return (
    <View style={[styles.banner, styles.rounded, background]}>
      <PressableHighlight onPress={openLayout}>{content}</PressableHighlight>
    </View>
  );
}

/**
 * `isPressable` adds the arrow and takes the heading role from the title, which is then part of
 * something to press. `isDark` is asked only about a colour that has passed `validateHexColor`, so
 * other notations don't reach it.
 */
function BannerContent({ section, isPressable }: { section: BannerSection; isPressable: boolean }) {
  const styles = useThemedStyleSheet(themedStyles);
  const { title, subtitle, backgroundColor, imageAsset } = section;
  // Most are pale. A colour that isn't in hexadecimal digits counts as one of them.
  const isDark = backgroundColor && ColorUtils.validateHexColor(backgroundColor) && ColorUtils.isDark(backgroundColor);
  // The picture is hidden from screen readers, so the title and subtitle have to say all that
  // matters. Without an image, the texts get the full width.
  return (
    <View style={styles.content}>
      <View style={styles.texts}>
        <Text role={isPressable ? undefined : 'heading'} style={[styles.title, isDark && styles.onDark]}>
          {title}
        </Text>
        {subtitle && <Text style={[styles.subtitle, isDark && styles.onDark]}>{subtitle}</Text>}
      </View>
      {imageAsset && (
        <View aria-hidden style={styles.picture}>
          <RemoteImage uri={imageAsset} width="100%" height="100%" fit="cover" />
        </View>
      )}
      {isPressable && (
        <View style={styles.arrow}>
          <Icon name="arrowRight" size={16} color={ThemedColors.iconOnLightBackground} />
        </View>
      )}
    </View>
  );
}

/**
 * The content is at least 112 high, so a banner with a short title keeps its shape, while longer
 * texts can make it grow. The picture stretches to that height and takes 40% of the width.
 */
const themedStyles = ThemedStyleSheet.create({
  banner: { backgroundColor: ThemedColors.backgroundSecondary },
  rounded: {
    marginVertical: Spacing.SMD,
    marginHorizontal: Spacing.MD,
    borderRadius: BorderRadiuses.MD,
    overflow: 'hidden',
  },
  content: { flexDirection: 'row', alignItems: 'center', minHeight: 112 },
  texts: { flex: 1, gap: Spacing.XS, padding: Spacing.MD },
  title: { ...ThemedFonts.H1, lineHeight: 24, color: ThemedColors.textOnContainer },
  subtitle: { ...ThemedFonts.P2, lineHeight: 18, color: ThemedColors.textOnContainer },
  onDark: { color: ThemedColors.textOnLightContainer },
  picture: { alignSelf: 'stretch', width: '40%' },
  // Over the picture, whatever its colours.
  arrow: {
    position: 'absolute',
    right: Spacing.SMD,
    padding: Spacing.XSM,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: Colors.White,
  },
});

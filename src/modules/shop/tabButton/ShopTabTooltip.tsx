import { useApolloClient } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { Text, useWindowDimensions, View, type GestureResponderEvent } from 'react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, TabStyleContext, Tooltip, usePressHoldOnChange } from '@/modules/common';
import { readListStatus } from '@/modules/links/shared/cache/linkCache';
import { useCachedLinkList } from '@/modules/links/shared/cache/useCachedLinkList';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useCanApplyToShops } from '../shared/useCanApplyToShops';
import { useHintTurn } from '../shared/useHint';
import { useShopSettings } from '../shared/useShopSettings';
import { ShopPicture } from './ShopPicture';
import { tooltipTexts } from './tooltipTexts';

type Props = { onPress: (event: GestureResponderEvent) => void; onDismiss: () => void };

/** On a lower screen only the title has room below the first link. */
const heightForAll = 700;

/**
 * The tooltip above the Shop tab that promotes the next step in setting up a shop. Whoever has no link yet is to add one
 * first.
 */
export default function ShopTabTooltip({ onPress, onDismiss }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { width, height } = useWindowDimensions();
  const { onboardingTabBadge: badge } = useShopSettings();
  const texts = tooltipTexts(badge, useCanApplyToShops());
  const bannerName = texts?.bannerName;
  const isLow = height < heightForAll;
  const hasLinks = useHasLinks();
  const isShown = useHintTurn(texts !== undefined && hasLinks);
  const isSeen = useIsFocused() && isShown;
  const trackedBanner = useRef<string>(undefined);
  const isNew = useIsNew(isShown);
  // There, buttons stand right above it, which move. Rows of a list don't.
  usePressHoldOnChange(use(TabStyleContext).isCompact && isShown);

  useEffect(() => {
    if (!isSeen || !badge || !bannerName || trackedBanner.current === bannerName) return;
    trackedBanner.current = bannerName;
    EventTracking.trackEvent('ShopBannerViewed', { bannerName });
  }, [isSeen, badge, bannerName]);

  if (!texts || !isShown) return null;
  return (
    <View style={[styles.hint, isNew && styles.untouchable]}>
      <Tooltip xOffset={width / 2 - shopTabCenter * width} onDismiss={onDismiss}>
        <Pressable role="button" onPress={onPress} style={[styles.content, isLow && styles.titleOnly]}>
          <View style={styles.heading}>
            <Icon name="shop" size={Spacing.L} color={color} />
            <Text numberOfLines={1} adjustsFontSizeToFit maxFontSizeMultiplier={maxFixedFontScale} style={styles.title}>
              {t(texts.title)}
            </Text>
          </View>
          {!isLow && (
            <View style={styles.body}>
              <Text maxFontSizeMultiplier={maxFixedFontScale} style={styles.description}>
                {t(texts.description)}
              </Text>
              <View style={styles.picture}>
                <ShopPicture />
              </View>
            </View>
          )}
        </Pressable>
      </Tooltip>
    </View>
  );
}

/** True for a moment after the hint has come: a press on it may have been meant for the link that was there. */
function useIsNew(isShown: boolean): boolean {
  const [isNew, setIsNew] = useState(true);
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setIsNew(false), 400);
    return () => {
      clearTimeout(timer);
      setIsNew(true);
    };
  }, [isShown]);
  return isNew;
}

/** Whether the page has links. The archive takes the place of their cached list, and changes nothing about it. */
function useHasLinks(): boolean {
  const { cache } = useApolloClient();
  const list = useCachedLinkList();
  const [hadLinks, setHadLinks] = useState(false);
  const hasLinks = readListStatus(cache) === LinkStatus.Archived ? hadLinks : Boolean(list?.totalCount);
  if (hasLinks !== hadLinks) setHadLinks(hasLinks);
  return hasLinks;
}

/** The second of five tabs, as a part of the bar's width. */
const shopTabCenter = 1.5 / 5;

const color = ThemedColors.buttonPrimaryFilledOnBackground;

const themedStyles = ThemedStyleSheet.create({
  hint: { paddingHorizontal: Spacing.SMD },
  untouchable: { pointerEvents: 'none' },
  content: { gap: Spacing.SM, padding: Spacing.MD, backgroundColor: Colors.Hydrangea },
  titleOnly: { paddingVertical: Spacing.SM },
  // The right margin leaves room for the close button.
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SM, marginRight: Spacing.MD },
  title: { ...ThemedFonts.H1, lineHeight: 26, flexShrink: 1, color },
  body: { flexDirection: 'row', gap: Spacing.SMD },
  description: { ...ThemedFonts.LinkBlockURL, flex: 1, color },
  picture: { width: 80, height: 80, marginVertical: -Spacing.SM },
});

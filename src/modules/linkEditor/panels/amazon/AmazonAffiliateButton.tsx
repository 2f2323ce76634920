/*
 * Draws one radio swatch for an Amazon branding style: a bordered box with the brand icon, except
 * for the `None` style. The affiliate type gives the brand colour, and the style decides whether
 * that colour fills the box, the disc behind the icon, or nothing. Selection is controlled by the
 * parent; a press only reports the swatch's own style.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { BrandIcon } from '@/modules/common';
import { AmazonAffiliateStyle, AmazonAffiliateType } from '@/modules/links/shared/constants';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  style: AmazonAffiliateStyle;
  /** An unknown type has no colour. */
  type: string | null;
  selected: boolean;
  /**
   * Receives the swatch's style, so one handler can serve the whole group.
   */
  onPress: (style: AmazonAffiliateStyle) => void;
};

/**
 * A `Map` lookup accepts null and any string, and gives undefined for a type that isn't listed.
 */
const brandColors = new Map<string | null, string>([
  [AmazonAffiliateType.Handmade, '#82dfe3'],
  [AmazonAffiliateType.Influencer, '#019083'],
]);

/** A swatch of one branding style. It previews the public page, so its colours are the same in both schemes. */
export function AmazonAffiliateButton({ style, type, selected, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Undefined here leaves the part that would carry the brand colour without a background.
  const brandColor = brandColors.get(type);
  // Each `AmazonAffiliateStyle` value needs an entry, since destructuring a missing one would
  // throw. For the type `Handmade`, `DOT` keeps the box white and paints the disc #82dfe3, while
  // `FULL` paints the box #82dfe3 and leaves the disc clear. The border from this table shows only
  // while the swatch isn't selected.
  const { box, border, disc } = {
    NONE: { box: '#e9eaeb', border: '#e9eaeb', disc: undefined },
    DOT: { box: Colors.White, border: '#e9eaeb', disc: brandColor },
    FULL: { box: brandColor, border: '#a9abaf', disc: undefined },
  }[style];

  return (
    <Pressable
      testID="AmazonAffiliateButton"
      role="radio"
      aria-checked={selected}
      aria-label={t(`ConfigPanel:AMAZON_AFFILIATE.styles.${style}`)}
      onPress={() => onPress(style)}
      style={[
        styles.box,
        { backgroundColor: box, borderColor: selected ? '#3d444b' : border },
        selected && styles.ring,
      ]}
    >
      {style !== AmazonAffiliateStyle.None && (
        <View style={[styles.disc, { backgroundColor: disc }]}>
          <BrandIcon brand="amazon" size={40} color={Colors.White} />
        </View>
      )}
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    width: 100,
    height: 101,
    padding: Spacing.SM,
    borderWidth: 1,
    borderRadius: BorderRadiuses.ML,
  },
  // The dark border alone would be invisible on a dark screen.
  ring: {
    outlineWidth: 2,
    outlineOffset: 2,
    outlineStyle: 'solid',
    outlineColor: ThemedColors.selectionSelectedBorder,
  },
  disc: { alignItems: 'center', justifyContent: 'center', width: 70, height: 70, borderRadius: BorderRadiuses.XL },
});

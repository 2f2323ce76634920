/*
 * Lets the user choose the Amazon branding style of a link from a row of swatches. The selection
 * is read from the link in the editor context and written back through `setLinkModifiers`, so the
 * panel keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { AmazonAffiliateStyle } from '@/modules/links/shared/constants';
import { getAmazonAffiliateTypeFromLinkType } from '@/modules/links/shared/kinds/amazonLinks';
import { Spacing } from '@/theme/Sizes';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import type { PanelProps } from '../PanelProps';
import { PanelSection } from '../parts/PanelSection';
import { PanelText } from '../parts/PanelText';
import { AmazonAffiliateButton } from './AmazonAffiliateButton';

export function AmazonAffiliatePanel({ type }: PanelProps) {
  const { t } = useTranslation();
  const { link, setLinkModifiers } = useLinkEditorContext();
  // Undefined when the link has no modifiers or no Amazon branding yet; the group then shows
  // `None` as selected.
  const stored = link.modifiers?.amazonAffiliate;
  // A stored type wins. Otherwise it is derived from the link's effective type, which the panel
  // gets as a prop.
  const affiliateType = stored?.type || getAmazonAffiliateTypeFromLinkType(type);

  // Pressing the style that is already stored sends nothing. Any other press saves the affiliate
  // type along with the style, so the type that coloured the swatch is the one stored.
  function chooseStyle(style: AmazonAffiliateStyle) {
    if (style !== stored?.style)
      void setLinkModifiers({ modifiers: { amazonAffiliate: { type: affiliateType, style } } });
  }

  return (
    <>
      <PanelText helpUrl={t('URL:amazonAffiliateHelp')}>{t('ConfigPanel:AMAZON_AFFILIATE.description')}</PanelText>
      <PanelSection title={t('ConfigPanel:AMAZON_AFFILIATE.addBrandingTitle')}>
        <View role="radiogroup" style={styles.swatches}>
          {Object.values(AmazonAffiliateStyle).map((style) => (
            <AmazonAffiliateButton
              key={style}
              style={style}
              type={affiliateType}
              selected={style === (stored?.style || AmazonAffiliateStyle.None)}
              onPress={chooseStyle}
            />
          ))}
        </View>
      </PanelSection>
    </>
  );
}

const styles = StyleSheet.create({
  swatches: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.MD, maxWidth: 400 },
});

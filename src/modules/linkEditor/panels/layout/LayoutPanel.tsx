/*
 * Offers the layouts that suit a link as a group of radio cards. The cards follow from the link's
 * type and context, and the checked one is read from the link itself, so a choice shows once the
 * link has changed. A featured link that lacks a thumbnail gets a button under its card that leads
 * to the thumbnail tab.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Icon } from '@/modules/common';
import { LinkConfig } from '@/modules/links/shared/constants';
import { Spacing } from '@/theme/Sizes';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import type { PanelProps } from '../PanelProps';
import { OptionCard } from '../parts/OptionCard';
import { PanelText } from '../parts/PanelText';
import { layoutOptionClicked, layoutPanelViewed } from './layoutEvents';
import { LayoutPicture, PICTURE_WIDTH } from './LayoutPicture';
import { isChannelEmbed, layoutCardsOf, type Layout } from './layoutRules';

/**
 * The texts of 'stack' are filed under 'classic', as in classicLabel; the other layouts use their
 * own names.
 */
const textNames = { stack: 'classic', featured: 'featured', carousel: 'carousel', grid: 'grid' } as const;

export function LayoutPanel({ type, setActiveConfig }: PanelProps) {
  const { t } = useTranslation();
  const { link, setLinkModifiers } = useLinkEditorContext();
  const typedLink = { type, context: link.context };
  const selected = link.modifiers?.layoutOption;
  // A null, missing or empty URL counts as no thumbnail.
  const hasThumbnail = Boolean(link.modifiers?.thumbnailUrl);
  // A featured channel shows its own videos.
  const needsThumbnail = selected === 'featured' && !hasThumbnail && !isChannelEmbed(typedLink);

  // Runs once per mount. React takes whatever this function returns as the effect's cleanup.
  useEffect(layoutPanelViewed, []);

  // Reports each press, even on the card already selected, and returns before saving in that case,
  // so the link isn't written without a change.
  function chooseLayout(layoutOption: Layout) {
    layoutOptionClicked(link.id, type, layoutOption, hasThumbnail);
    if (layoutOption === selected) return;
    // Analytics counts layouts as thumbnail changes, and knows only these two.
    const linkModifierDetail = layoutOption === 'stack' ? 'Classic' : 'Featured';
    // Choosing 'grid' stores 'grid', while the event's detail says 'Featured'.
    void setLinkModifiers({
      modifiers: { layoutOption },
      eventAttributes: { changeType: 'Changed', linkModifier: 'Thumbnail', linkModifierDetail },
    });
  }

  // Handed only to the selected card, and there only if a thumbnail is needed.
  const addThumbnailButton = (
    <Button
      type="outline"
      title={t('ConfigPanel:LAYOUT.addThumbnail')}
      Icon={AddThumbnailIcon}
      extraInteractionFeatures={{ linkId: link.id, linkType: type }}
      onPress={() => setActiveConfig(LinkConfig.thumbnail)}
      containerStyles={styles.belowLabel}
    />
  );

  return (
    <>
      <PanelText>{t('ConfigPanel:LAYOUT.description')}</PanelText>
      <View role="radiogroup" style={styles.cards}>
        {layoutCardsOf(typedLink).map(({ layout, picture }) => (
          <OptionCard
            key={layout}
            label={t(`ConfigPanel:LAYOUT.${textNames[layout]}Label`)}
            subLabel={t(`ConfigPanel:LAYOUT.${textNames[layout]}Description`)}
            checked={layout === selected}
            onPress={() => chooseLayout(layout)}
            footer={layout === selected && needsThumbnail && addThumbnailButton}
          >
            <View style={styles.belowLabel}>
              <LayoutPicture name={picture} />
            </View>
          </OptionCard>
        ))}
      </View>
    </>
  );
}

/**
 * Kept outside the panel, since a component created during render would be a new type each time
 * and be remounted.
 */
const AddThumbnailIcon = () => <Icon name="image" size={16} />;

const styles = StyleSheet.create({
  cards: { gap: Spacing.SMD },
  belowLabel: { minWidth: PICTURE_WIDTH, marginLeft: Spacing.L + Spacing.MD },
});

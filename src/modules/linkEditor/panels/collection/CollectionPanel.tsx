/*
 * Lets the user choose a collection's layout from a row of cards and, if an experiment is on,
 * manage its members below. The link comes from the editor's context. A chosen card goes through
 * useChoice to setLinkContext, and the tracking event is sent after the service has returned data.
 * The layout shown is the choice's value, with Stack standing in while there is none.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GroupLayoutOptions } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { useChoice } from '@/modules/common';
import { useSetLinkContext } from '@/modules/links/shared/changes/useSetLinkContext';
import { LinkConfig, LinkType } from '@/modules/links/shared/constants';
import { useTrackLinkEvent } from '@/modules/links/shared/events/useTrackLinkEvent';
import { getConfigByLinkType } from '@/modules/links/shared/kinds/linkTypeConfig';
import { useLinkEditorDndExperiment } from '@/modules/links/shared/useLinkEditorDndExperiment';
import { Spacing } from '@/theme/Sizes';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { PanelSection } from '../parts/PanelSection';
import { CollectionLayoutOption, isOfferedLayout } from './CollectionLayoutOption';
import { CollectionMembers } from './CollectionMembers';

/** A collection's layout on the public page, and its members unless the links list manages them. */
export function CollectionPanel() {
  const { t } = useTranslation();
  const { link } = useLinkEditorContext();
  const { id, context } = link;
  const { setLinkContext } = useSetLinkContext();
  const { trackView, trackInteraction } = useTrackLinkEvent('GroupPanel', id, LinkType.Group);
  // This is the experiment's answer, not a look at the collection: with the experiment on, a
  // collection without children still gets its section, which then shows the empty text.
  const hasMembers = useLinkEditorDndExperiment();
  // A configuration without layout options gives an empty list, and so a radio group without
  // cards.
  const options = getConfigByLinkType(LinkType.Group).layoutOptions?.filter(isOfferedLayout) ?? [];
  // Reports the view after the first render, and again if trackView becomes another function, for
  // which its hook decides.
  useEffect(() => trackView('PanelSettings'), [trackView]);

  // The saved value stays null when the context has another type or no layout. The cards then fall
  // back to Stack for display alone, so null is still distinct from a stored Stack and pressing
  // Stack can save it.
  const layout = useChoice({
    saved: context?.__typename === 'GroupLinkContext' ? context.layoutOption : null,
    // The result is returned even without data, so that useChoice learns how the save ended.
    async save(layoutOption) {
      const result = await setLinkContext({ id, config: LinkConfig.collection, context: { layoutOption } });
      // Tracking waits for data in the result: a refused layout must not be counted as a
      // selection.
      if (result.data) trackInteraction('LayoutOption', 'select', { state: layoutOption });
      return result;
    },
    hasOwnQueue: true,
  });

  return (
    <>
      <PanelSection title={t('ConfigPanel:GROUP.subtitle')}>
        <ScrollView
          horizontal
          role="radiogroup"
          aria-label={t('ConfigPanel:GROUP.subtitle')}
          alwaysBounceHorizontal={false}
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={styles.bleed}
          contentContainerStyle={styles.cards}
        >
          {options.map((option) => (
            <CollectionLayoutOption
              key={option}
              option={option}
              checked={option === (layout.value ?? GroupLayoutOptions.Stack)}
              onChange={layout.choose}
            />
          ))}
        </ScrollView>
      </PanelSection>
      {hasMembers && <CollectionMembers collection={link} />}
    </>
  );
}

/**
 * The negative margin and the cards' padding are the same Spacing.MD. They cancel out, so the
 * first card starts in line with the rest of the panel while the scroll area reaches further.
 */
const styles = StyleSheet.create({
  // On a narrow screen the cards scroll to its edges, beyond the panel's padding.
  bleed: { marginHorizontal: -Spacing.MD },
  cards: { flexGrow: 1, gap: Spacing.SMD, paddingHorizontal: Spacing.MD },
});

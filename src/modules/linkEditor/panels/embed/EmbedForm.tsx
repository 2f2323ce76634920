/*
 * Renders the frame that the embed tabs share: an optional layout alert, then a titled list of the
 * link type's options, then the controls passed as children. Texts, test ID and the switch for the
 * alert come from the tab's entry in `embedTabs`, while the selected value and the commit of a
 * choice go through `form`.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { findText } from '@/i18n/findText';
import { useTranslation } from '@/i18n/useTranslation';
import { OptionList } from '@/modules/common';
import { LinkConfig } from '@/modules/links/shared/constants';
import { Spacing } from '@/theme/Sizes';
import type { PanelProps } from '../PanelProps';
import { PanelSection } from '../parts/PanelSection';
import { embedOptionsOf, embedTabs, type EmbedTab } from './embedTabs';
import { LayoutAlert } from './LayoutAlert';
import type { EmbedFormState } from './useEmbedForm';

type Props = PropsWithChildren<{ form: EmbedFormState; setActiveConfig: PanelProps['setActiveConfig'] }>;

/** What all embed tabs have: the heading and the type's options. The children are the tab's further controls. */
export function EmbedForm({ form, setActiveConfig, children }: Props) {
  const { t } = useTranslation();
  const { heading, labels, hasLayoutAlert, testID }: EmbedTab = embedTabs[form.tab];
  // An option without a text is dropped, since an empty array adds nothing to a `flatMap`. The
  // index is the option's place in the full list, so a dropped option leaves a gap in the numbered
  // test IDs.
  const options = embedOptionsOf(form.type).flatMap((value, index) => {
    const label = findText(`${labels}.${value}`);
    return label ? { value, label, testID: radioTestID(form, index) } : [];
  });

  return (
    <View testID={testID} style={styles.form}>
      {hasLayoutAlert && <LayoutAlert type={form.type} setActiveConfig={setActiveConfig} />}
      <PanelSection title={t(heading)}>
        <OptionList
          testID={`${form.tab}_ConfigPanel`}
          label={t(heading)}
          options={options}
          selected={form.values.embedOption}
          onSelect={(option) => form.commit('embedOption', option)}
        />
      </PanelSection>
      {children}
    </View>
  );
}

/**
 * Only the music tab's IDs tell the radio buttons apart; in another tab they all share one ID.
 */
const radioTestID = ({ tab, linkId }: EmbedFormState, index: number) =>
  tab === LinkConfig.musicLink ? `Music_Radio_Button_${linkId}_${index}` : `${tab}_ConfigPanel_Radio_Button`;

const styles = StyleSheet.create({ form: { gap: Spacing.L } });

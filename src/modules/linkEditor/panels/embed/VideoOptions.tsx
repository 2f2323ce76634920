/*
 * Chooses the checkboxes that follow a video link's options: the subscribe box for a YouTube
 * channel that links off, the player's settings for an embedded video whose type has some,
 * otherwise nothing. `videoRules` makes these decisions, and each tick goes to `form.commit` as a
 * single field.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Checkbox } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { PanelSection } from '../parts/PanelSection';
import type { EmbedFormState } from './useEmbedForm';
import { displayOptions, offersSubscribe, showsPlayer } from './videoRules';

type Props = { form: EmbedFormState };

/** The checkboxes that belong to a video link's chosen option. */
export function VideoOptions({ form }: Props) {
  if (offersSubscribe(form.type, form.values)) return <SubscribeForm form={form} />;
  // A TikTok video can be embedded but has an empty list of settings, so the length check keeps a
  // titled section with nothing in it off the screen.
  return showsPlayer(form.values) && displayOptions(form.type).length > 0 ? <DisplayOptions form={form} /> : null;
}

/**
 * An option's name serves as form field, as text key and, with the link's ID, as checkbox ID. Only
 * `true` starts ticked; null and undefined count as off.
 */
function DisplayOptions({ form }: Props) {
  const { t } = useTranslation();
  return (
    <PanelSection title={t('ConfigPanel:VideoEmbedOptions.title')}>
      <View testID="VideoEmbedOptions">
        {displayOptions(form.type).map((name) => (
          <Checkbox
            key={name}
            id={`${name}_${form.linkId}`}
            label={t(`ConfigPanel:VideoEmbedOptions.${name}`)}
            defaultChecked={form.values[name] === true}
            onChange={(isChecked) => form.commit(name, isChecked)}
            style={styles.checkbox}
          />
        ))}
      </View>
    </PanelSection>
  );
}

function SubscribeForm({ form }: Props) {
  const { t } = useTranslation();
  return (
    <PanelSection title={t('ConfigPanel:YOUTUBE_LINK.subscribe.message')}>
      <Checkbox
        id="subscribe"
        label={t('ConfigPanel:YOUTUBE_LINK.subscribe.option')}
        defaultChecked={form.values.subscribe === true}
        onChange={(isChecked) => form.commit('subscribe', isChecked)}
        style={styles.checkbox}
      />
    </PanelSection>
  );
}

// Lines up with the radio buttons above.
const styles = StyleSheet.create({ checkbox: { minHeight: 44, gap: Spacing.MD } });

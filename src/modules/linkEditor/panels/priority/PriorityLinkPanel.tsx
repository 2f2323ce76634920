/*
 * Lets the user give the open link an animation, a spotlight or no priority at all. All three are
 * values of one modifier, animation, so the radio buttons and the animation buttons share one
 * handler and exclude each other. The shown state is derived from the link, not kept here, and
 * changes are saved through the guarded setter inside the conflict guard.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonHighlightType } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { PRIORITY_LINK, RadioButton } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { ConflictGuard } from '../conflicts/ConflictGuard';
import { useSetGuardedModifiers } from '../conflicts/useSetGuardedModifiers';
import type { PanelProps } from '../PanelProps';
import { PanelSection } from '../parts/PanelSection';
import { PanelText } from '../parts/PanelText';
import { AnimatedButtons } from './AnimatedButtons';
import { canSpotlight, DEFAULT_BUTTON, getAnimationTitle } from './priorityRules';

export function PriorityLinkPanel(props: PanelProps) {
  const { t } = useTranslation();
  const { link } = useLinkEditorContext();
  const setLinkModifiers = useSetGuardedModifiers();
  // Missing modifiers and a missing animation both become null, which is also the value of the
  // last radio button, so an untouched link shows that one as checked.
  const current = link.modifiers?.animation ?? null;
  const isSpotlight = current === ButtonHighlightType.Spotlight;

  function choose(animation: ButtonHighlightType | null) {
    // Choosing what is already set would otherwise cause a needless save and an analytics event
    // for no change.
    if (animation === current) return;
    // For null there is no title, so the event is sent without a detail.
    const linkModifierDetail = getAnimationTitle(animation);
    void setLinkModifiers({
      modifiers: { animation },
      eventAttributes: { changeType: 'Changed', linkModifier: 'Prioritise', linkModifierDetail },
    });
  }

  // The first radio button stands for the whole group of animations: it is checked for Wobble as
  // well as for Buzz, but choosing it saves DEFAULT_BUTTON. The animation buttons below it then
  // pick a particular one. A stored spotlight still shows as checked when the link can no longer
  // have one; the button is just disabled.
  return (
    <ConflictGuard {...props}>
      <PanelText helpUrl={PRIORITY_LINK}>{t('ConfigPanel:PRIORITY_LINK.description')}</PanelText>
      <PanelSection title={t('ConfigPanel:PRIORITY_LINK.subTitle')}>
        <View testID="PriorityLinkPanel" role="radiogroup" style={styles.choices}>
          <RadioButton
            value={DEFAULT_BUTTON}
            label={t('ConfigPanel:PRIORITY_LINK.animationLabel')}
            subLabel={t('ConfigPanel:PRIORITY_LINK.animationDescription')}
            checked={current !== null && !isSpotlight}
            onChange={choose}
          />
          <AnimatedButtons animation={current} onPress={choose} />
          <RadioButton
            value={ButtonHighlightType.Spotlight}
            label={t('ConfigPanel:PRIORITY_LINK.spotlightLabel')}
            subLabel={t('ConfigPanel:PRIORITY_LINK.spotlightDescription')}
            checked={isSpotlight}
            disabled={!canSpotlight(link)}
            onChange={choose}
          />
          <RadioButton
            value={null}
            label={t('ConfigPanel:PRIORITY_LINK.deprioritizeLabel')}
            checked={current === null}
            onChange={choose}
          />
        </View>
      </PanelSection>
    </ConflictGuard>
  );
}

const styles = StyleSheet.create({ choices: { gap: Spacing.L } });

/*
 * Shows an info alert whose message contains a link to the layout tab, and nothing while the flag
 * is off or the link's layout is not `Stack`. Pressing the link reports the click and then makes
 * layout the active tab through the panel's own `setActiveConfig`.
 */
import { Text } from 'react-native';
import { VisualLinkPreviewLayoutOption } from '@/api/generated/enumerations';
import { useFlag } from '@/core/flags/useFlag';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Anchor } from '@/modules/common';
import { LinkConfig } from '@/modules/links/shared/constants';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { layoutLinkAppsAlertClicked } from '../layout/layoutEvents';
import type { PanelProps } from '../PanelProps';

/** Suggests the featured layout to a link that has the classic one. */
export function LayoutAlert({ type, setActiveConfig }: Pick<PanelProps, 'type' | 'setActiveConfig'>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { link } = useLinkEditorContext();
  const hasLayouts = useFlag('enable_visual_link_previews');
  // The hooks come before this return because their order must not change between renders. For a
  // link without modifiers `undefined` is compared with `Stack`, so it gets no alert.
  if (!hasLayouts || link.modifiers?.layoutOption !== VisualLinkPreviewLayoutOption.Stack) return null;

  // Runs when the anchor under key 1 of `components` is pressed; key 0 only styles text.
  function chooseLayout() {
    layoutLinkAppsAlertClicked(link.id, type);
    setActiveConfig(LinkConfig.layout);
  }

  return (
    <Alert
      type="info"
      title={t('ConfigPanel:LAYOUT.alertHeader')}
      messageComponent={
        <RichText
          text="ConfigPanel:LAYOUT.alertMessage"
          components={{ 0: <Text style={styles.message} />, 1: <Anchor standalone onPress={chooseLayout} /> }}
        />
      }
    />
  );
}

const themedStyles = ThemedStyleSheet.create({
  message: { ...ThemedFonts.P2, color: ThemedColors.textOnContainer },
});

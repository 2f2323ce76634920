/*
 * Lays out the settings of a music link: a description with a help button, the embed form and,
 * inside that form, the streaming services. The services come from `useMusicStreamingServices` and
 * appear only for two of the embed options. The choice is read from the form's values, so the list
 * follows the form and not the stored link.
 */
import { StyleSheet, View } from 'react-native';
import { LinkEmbedOptions } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, IconButton } from '@/modules/common';
import { LinkConfig } from '@/modules/links/shared/constants';
import { Linking } from '@/services/Linking';
import { Spacing } from '@/theme/Sizes';
import { ConfigPanelColors } from '../../editorStyles';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { EmbedForm } from '../embed/EmbedForm';
import { useEmbedForm } from '../embed/useEmbedForm';
import type { PanelProps } from '../PanelProps';
import { PanelText } from '../parts/PanelText';
import { IncompleteMusicLink } from './IncompleteMusicLink';
import { StreamingServices } from './StreamingServices';
import { useMusicStreamingServices } from './useMusicStreamingServices';

export function MusicPanel({ type, setActiveConfig }: PanelProps) {
  const { link } = useLinkEditorContext();
  const form = useEmbedForm(LinkConfig.musicLink, type);
  // Also while the list is hidden: the hook stores the default list.
  const { listData, isMatchDataReady } = useMusicStreamingServices(link.id);
  // This return must stay below the hooks, since React needs them called in the same order when
  // the link gains or loses its URL.
  if (!link.url) return <IncompleteMusicLink linkId={link.id} />;

  const { embedOption } = form.values;
  // With any other option, such as the one that takes visitors straight to the link, the form has
  // no list under it.
  const listsServices =
    embedOption === LinkEmbedOptions.LinkMatches || embedOption === LinkEmbedOptions.EmbedEverything;
  return (
    <>
      <Description linkId={link.id} />
      <EmbedForm form={form} setActiveConfig={setActiveConfig}>
        {listsServices && <StreamingServices linkId={link.id} services={listData} isLoading={!isMatchDataReady} />}
      </EmbedForm>
    </>
  );
}

/**
 * The help address is itself a translation, so each language can open its own page.
 */
function Description({ linkId }: { linkId: number }) {
  const { t } = useTranslation();
  return (
    <View style={styles.description}>
      <View testID={`Music_Panel_Text_${linkId}`} style={styles.text}>
        <PanelText>{t('ConfigPanel:MUSIC_LINK.message')}</PanelText>
      </View>
      <IconButton
        size="sm"
        icon={<Icon name="help" size={20} color={ConfigPanelColors.MUSIC_LINK.questionMarkFillColor} />}
        aria-label={t('ConfigPanel:MUSIC_LINK.questionMark.label')}
        onPress={() => Linking.openURL(t('ConfigPanel:MUSIC_LINK.questionMark.url'))}
        wrapperStyles={styles.help}
      />
    </View>
  );
}

/**
 * `flex: 1` gives the text the width that the button leaves. The negative margin lets the button's
 * box reach into the space around it, so its touch area takes less room in the row.
 */
const styles = StyleSheet.create({
  description: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.MD },
  text: { flex: 1 },
  help: { margin: -Spacing.SM, backgroundColor: 'transparent' },
});

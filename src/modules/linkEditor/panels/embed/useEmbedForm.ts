import { useForm } from '@/modules/common';
import { useSetLinkContext } from '@/modules/links/shared/changes/useSetLinkContext';
import { LinkConfig, type LinkType } from '@/modules/links/shared/constants';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { useIsLinkDeleted } from '../../useIsLinkDeleted';
import { musicConfigOf } from '../music/musicOptions';
import { embedTabs, type EmbedConfig } from './embedTabs';
import { embedValuesOf, type EmbedValues } from './EmbedValues';

export type EmbedFormState = ReturnType<typeof useEmbedForm>;

/**
 * The open link's embed settings. Each change sends the tab's whole record. The form holds only what is stored, so
 * choosing a default saves it; it also keeps a channel's `autoplay` and `mute`, which the service never returns.
 */
export function useEmbedForm(tab: EmbedConfig, type: LinkType | null) {
  const { link } = useLinkEditorContext();
  const { setLinkContext } = useSetLinkContext();
  const config = tab === LinkConfig.musicLink ? musicConfigOf(type) : tab;
  const record = (values: EmbedValues): EmbedValues =>
    embedTabs[tab].record(values, { type, hasContext: link.context !== null });

  const { values, commit, text } = useForm<EmbedValues>({
    saved: embedValuesOf(link.context),
    // A new URL can change the type, and with it the context, while the tab stays.
    recordId: `${link.id} ${type}`,
    save: (changed) => setLinkContext({ id: link.id, config, context: record(changed) }),
    autosave: 'field',
    hasOwnQueue: true,
    isObsolete: useIsLinkDeleted(link.id),
  });

  return { tab, type, linkId: link.id, values: record(values), commit, text };
}

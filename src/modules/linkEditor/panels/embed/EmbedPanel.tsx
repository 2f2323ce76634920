/*
 * Renders the embed settings when the active tab has an entry in `embedTabs`, and nothing for
 * other tabs. `Settings` creates the form state and passes it both to the shared `EmbedForm` and
 * to the extra controls placed inside it.
 */
import type { ComponentType } from 'react';
import { LinkConfig } from '@/modules/links/shared/constants';
import type { PanelProps } from '../PanelProps';
import { EmbedForm } from './EmbedForm';
import { isEmbedConfig, type EmbedConfig } from './embedTabs';
import { RssFeedOptions } from './RssFeedOptions';
import { SpringMessage } from './SpringMessage';
import { useEmbedForm, type EmbedFormState } from './useEmbedForm';
import { VideoOptions } from './VideoOptions';
import { isVideoLinkType } from './videoRules';

type Controls = ComponentType<{ form: EmbedFormState }>;

const controlsByTab: Partial<Record<EmbedConfig, Controls>> = {
  [LinkConfig.rssFeed]: RssFeedOptions,
  [LinkConfig.spring]: SpringMessage,
};

/** The panel of the tabs in `embedTabs`. */
export const EmbedPanel = ({ activeConfig, ...props }: PanelProps) =>
  isEmbedConfig(activeConfig) ? <Settings tab={activeConfig} {...props} /> : null;

/**
 * This is a component of its own so that `useEmbedForm` runs only for a tab that has an entry.
 */
function Settings({ tab, type, setActiveConfig }: Omit<PanelProps, 'activeConfig'> & { tab: EmbedConfig }) {
  const form = useEmbedForm(tab, type);
  // The link's type decides first, then the tab. A tab found in neither way, such as Pinterest,
  // gets no extra controls.
  const Controls = isVideoLinkType(type) ? VideoOptions : controlsByTab[tab];
  return (
    <EmbedForm form={form} setActiveConfig={setActiveConfig}>
      {Controls && <Controls form={form} />}
    </EmbedForm>
  );
}

import type { LinkConfig, LinkType } from '@/modules/links/shared/constants';

/** What a panel can't read from the link in `useLinkEditorContext`. */
export type PanelProps = {
  /** The effective type (`useLinkType`), which can differ from the stored one. */
  type: LinkType | null;
  activeConfig: LinkConfig;
  /** Switches the editor to another tab. */
  setActiveConfig: (config: LinkConfig) => void;
};

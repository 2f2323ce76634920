/*
 * Shows a link's schedule settings inside a conflict guard, which receives all the panel's props.
 */
import { ConflictGuard } from '../conflicts/ConflictGuard';
import type { PanelProps } from '../PanelProps';
import { ScheduleLinkConfig } from './ScheduleLinkConfig';

export const ScheduledLinkPanel = (props: PanelProps) => (
  <ConflictGuard {...props}>
    <ScheduleLinkConfig />
  </ConflictGuard>
);

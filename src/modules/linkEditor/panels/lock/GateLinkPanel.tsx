import { ConflictGuard } from '../conflicts/ConflictGuard';
import type { PanelProps } from '../PanelProps';
import { GateLinkConfig } from './GateLinkConfig';

/** The "Lock" tab. The service calls a link's locks its gate. */
export const GateLinkPanel = (props: PanelProps) => (
  <ConflictGuard {...props}>
    <GateLinkConfig />
  </ConflictGuard>
);

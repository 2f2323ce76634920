import type { ComponentType } from 'react';
import { QueryScreen } from '@/modules/common';
import type { PageSettings } from './settingsFields';
import { useSettings } from './useSettings';

export type SettingsFormProps = { settings: PageSettings } & Pick<ReturnType<typeof useSettings>, 'mutateAccount'>;

/** A screen that edits the page settings. Its form mounts once they have loaded. */
export function SettingsPage({ Form }: { Form: ComponentType<SettingsFormProps> }) {
  const { settings, load, mutateAccount } = useSettings();
  return (
    <QueryScreen load={load}>{settings && <Form settings={settings} mutateAccount={mutateAccount} />}</QueryScreen>
  );
}

/*
 * Shows the settings of a link app, or a placeholder where there are none that the app can render.
 * The link and its definition come from the editor's context, and the frame shows loading and
 * failure with a way to retry. Once the definition is there, `useLinkApp` turns it into forms, and
 * those that have fields are rendered.
 */
import { ComingSoon, SectionFrame } from '@/modules/common';
import { isExtensionLink } from '@/modules/links/shared/linkApps/linkAppRules';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { PanelText } from '../parts/PanelText';
import { LinkAppForm } from './LinkAppForm';
import { LinkAppInputRegistry } from './LinkAppInputRegistry';
import { useLinkApp } from './useLinkApp';
import type { LinkAppProps } from './useSaveLinkApp';

/** A link app's settings, as forms built from its definition. */
export function LinkAppConfigPanel() {
  const { link, definition } = useLinkEditorContext();
  // Undefined for another kind of link, which then gets the placeholder.
  const linkApp = isExtensionLink(link) ? link : undefined;
  const { settings, status, retry } = definition;
  return (
    <SectionFrame isTransparent isLoading={status === 'loading'} hasFailed={status === 'failed'} onRetry={retry}>
      {linkApp && settings && LinkAppInputRegistry.canRenderInputs(settings) ? (
        // A new URL can turn the link into another link app.
        <LinkAppComponent key={linkApp.context.linkTypeId} link={linkApp} settings={settings} />
      ) : (
        <ComingSoon />
      )}
    </SectionFrame>
  );
}

function LinkAppComponent(props: LinkAppProps) {
  // Called once for all the forms, which share the save functions that are left in `save`.
  const { overview, forms, ...save } = useLinkApp(props);
  return (
    <>
      {overview?.description ? <PanelText>{overview.description}</PanelText> : null}
      {forms.map((form) => form.fields.length > 0 && <LinkAppForm key={form.id} formData={form} {...save} />)}
    </>
  );
}

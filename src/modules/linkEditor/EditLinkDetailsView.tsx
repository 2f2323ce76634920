/*
 * Loads the link that the route names and opens the editor around it, or shows the loading, failed
 * or not-found state instead. The status from useLink steers both the frame and the error report.
 * A retry after a failure uses refetch, while refresh is handed down for the editor's pull to
 * refresh.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame, type ScreenProps } from '@/modules/common';
import { LinkNotFound } from '@/modules/links/shared/loading/LinkNotFound';
import { useLink } from '@/modules/links/shared/loading/useLink';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { LinkEditor } from './LinkEditor';
import { LinkEditorProvider } from './LinkEditorProvider';

export default function EditLinkDetailsView({ route }: ScreenProps<typeof RootRoutes.EditLinkDetails>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { initialConfig } = route.params;
  // An id that isn't numeric, such as "none", becomes NaN, which the report below turns into -1.
  const id = Number(route.params.id);
  const { status, link, refetch, refresh } = useLink(id);

  // A ref remembers this across renders without causing one.
  const wasFound = useRef(false);
  useEffect(() => {
    wasFound.current ||= status === 'found';
    // One that was deleted on the web while it was open is no error.
    if (status !== 'notFound' || wasFound.current) return;
    // The effect runs again only if a dependency changes. React compares with Object.is, which
    // treats NaN as equal to itself, so an invalid id isn't reported on each render.
    CrashReporting.captureError(new Error('Link not found'), {
      linkId: id || -1,
      initialConfig: initialConfig ?? 'none',
    });
  }, [id, initialConfig, status]);

  // A new key, say from "7/undefined" to "7/THUMBNAIL", remounts the provider and the editor, so
  // no state of the former link or tab carries over.
  return (
    <View style={styles.screen}>
      <SectionFrame
        isLoading={status === 'loading'}
        hasFailed={status === 'failed'}
        errorText={t('LinksList:error.subTitle')}
        onRetry={() => void refetch()}
      >
        {link ? (
          // A deep link can point the open editor at another link or tab.
          <LinkEditorProvider key={`${id}/${initialConfig}`} id={id} link={link}>
            <LinkEditor initialConfig={initialConfig} refresh={refresh} />
          </LinkEditorProvider>
        ) : (
          <LinkNotFound />
        )}
      </SectionFrame>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
});

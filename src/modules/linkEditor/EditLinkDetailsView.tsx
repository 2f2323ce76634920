import { useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useTranslation } from '@/i18n/useTranslation';
import { PlainScreen, SectionFrame, type ScreenProps } from '@/modules/common';
import { useLink } from '@/modules/links/shared/loading/useLink';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { RestoreArchivedLinkButton } from './buttons/RestoreArchivedLinkButton';

/** A placeholder for the editor. An archived link is restored from its header. */
export default function EditLinkDetailsView({ route, navigation }: ScreenProps<typeof RootRoutes.EditLinkDetails>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const id = Number(route.params.id);
  const { status, link, refetch } = useLink(id);
  const isArchived = link?.status === LinkStatus.Archived;

  useLayoutEffect(() => {
    const restore = <RestoreArchivedLinkButton link={{ id }} onRestore={() => navigation.goBack()} />;
    navigation.setOptions({ headerRight: () => (isArchived ? restore : null) });
  }, [id, isArchived, navigation]);

  useEffect(() => {
    if (status === 'notFound') CrashReporting.captureError(new Error('Link not found'), { linkId: id || -1 });
  }, [id, status]);

  return (
    <View style={styles.screen}>
      <SectionFrame
        isLoading={status === 'loading'}
        hasFailed={status === 'failed'}
        errorText={t('LinksList:error.subTitle')}
        onRetry={() => void refetch()}
      >
        <PlainScreen title={link ? 'Global:link' : 'Global:noLinkFound'} />
      </SectionFrame>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.background },
});

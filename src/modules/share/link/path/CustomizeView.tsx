/*
 * Lets the user give a short link a path of their own. `useShortLink` supplies the record and
 * `usePathForm` holds the field's text, its checks and the saving, so this view only connects them
 * to the title, the input and the button.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, ModalScreen, ScreenFrame } from '@/modules/common';
import { titleOrUrl } from '@/modules/links/shared/urls/linkUrls';
import type { ShareLinkRoutes } from '@/navigation/routes/nestedRoutes';
import { Spacing } from '@/theme/Sizes';
import type { ShareLinkScreenProps } from '../ShareLinkScreenProps';
import { TitleBlock } from '../TitleBlock';
import { useShortLink } from '../useShortLink';
import { PathInput } from './PathInput';
import { usePathForm } from './usePathForm';

export function CustomizeView({ route }: ShareLinkScreenProps<typeof ShareLinkRoutes.Customize>) {
  const { link } = route.params;
  const { t } = useTranslation();
  const { shortLink, loading, hasError, retry } = useShortLink({ link });
  // Runs before the short link is there, so the form must accept undefined. `canSave` needs a
  // finished check that found the path free, which keeps Save disabled until the user has typed
  // something.
  const { input, canSave, isSaving, save } = usePathForm(shortLink);

  const saveButton = (
    <Button
      fullWidth
      title={t('ShareLinkScreens:customize.saveButton')}
      disabled={!canSave}
      isLoading={isSaving}
      onPress={save}
    />
  );
  // `isEditable` follows the spread. The field stays closed without a short link, since saving
  // needs its uuid.
  return (
    <ModalScreen title="ShareLinkScreens:customize.heading">
      <ScreenFrame hasFooterDivider footer={saveButton}>
        <TitleBlock
          title={titleOrUrl(link)}
          shortUrl={shortLink?.sourceUrl ?? ''}
          loadingShortUrl={loading}
          hasFailed={hasError}
          onRetry={retry}
        />
        <View style={styles.field}>
          <PathInput {...input} isEditable={shortLink !== undefined} />
        </View>
      </ScreenFrame>
    </ModalScreen>
  );
}

const styles = StyleSheet.create({ field: { paddingHorizontal: Spacing.MD, paddingBottom: Spacing.MD } });

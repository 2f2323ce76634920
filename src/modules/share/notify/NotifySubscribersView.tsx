import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { FullScreenError, SectionFrame } from '@/modules/common';
import { useLink } from '@/modules/links/shared/loading/useLink';
import { Spacing } from '@/theme/Sizes';
import { NotifyLink } from './NotifyLink';

/** Notifies the account's subscribers of one link. It has no header: the root stack and the share stack each add theirs. */
export default function NotifySubscribersView({ route }: { route: { params: { id: number } } }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { status, link, refetch } = useLink(route.params.id);
  if (status === 'notFound') {
    return (
      <FullScreenError
        title={t('Global:noLinkFound')}
        buttonText={t('Global:back')}
        onButtonPress={() => navigation.goBack()}
        containerStyle={{ paddingHorizontal: Spacing.L }}
      />
    );
  }
  return (
    <SectionFrame
      isLoading={status === 'loading'}
      loaderType="loadingCorva"
      hasFailed={status === 'failed'}
      onRetry={() => void refetch()}
    >
      {link && <NotifyLink link={link} />}
    </SectionFrame>
  );
}

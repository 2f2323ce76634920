import { SectionFrame } from '@/modules/common';
import { LinkNotFound } from '@/modules/links/shared/loading/LinkNotFound';
import { useLink } from '@/modules/links/shared/loading/useLink';
import { NotifyLink } from './NotifyLink';

/** Notifies the account's subscribers of one link. The root stack and the share stack each add their own header. */
export default function NotifySubscribersView({ route }: { route: { params: { id: number } } }) {
  const { status, link, refetch } = useLink(route.params.id);
  if (status === 'notFound') return <LinkNotFound />;
  return (
    <SectionFrame
      isLoading={status === 'loading'}
      loaderType="loadingCorva"
      isTransparent
      hasFailed={status === 'failed'}
      onRetry={() => void refetch()}
    >
      {link && <NotifyLink link={link} />}
    </SectionFrame>
  );
}

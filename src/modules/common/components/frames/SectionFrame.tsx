import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Spacing } from '@/theme/Sizes';
import { LoadingView, type LoaderType } from '../loaders/LoadingView';
import { FullScreenError } from '../messages/FullScreenError';

export type LoadState = {
  /** There is nothing to show yet. */
  isLoading?: boolean;
  loaderType?: LoaderType;
  hasFailed?: boolean;
  errorTitle?: string;
  errorText?: string;
  onRetry?: () => void;
};

/** Wraps content that depends on a request: renders the loader, the error with a retry button, or the children. */
export function SectionFrame({
  isLoading = false,
  loaderType,
  hasFailed = false,
  errorTitle,
  errorText,
  onRetry,
  children,
}: LoadState & { children: ReactNode }) {
  const { t } = useTranslation();
  if (isLoading) return <LoadingView loaderType={loaderType} />;
  if (!hasFailed) return children;
  return (
    <FullScreenError
      title={errorTitle ?? t('LinksList:error.title')}
      subTitle={errorText}
      buttonText={t('LinksList:error.buttonText')}
      onButtonPress={onRetry}
      containerStyle={{ paddingHorizontal: Spacing.L }}
    />
  );
}

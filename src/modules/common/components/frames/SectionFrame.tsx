import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Spacing } from '@/theme/Sizes';
import { ActivityIndicator } from '../ActivityIndicator';
import { LoadingView, type LoaderType } from '../loaders/LoadingView';
import { FullScreenError } from '../messages/FullScreenError';
import { InlineError } from '../messages/InlineError';
import type { LoadState } from './useLoadState';

/** What a frame needs to render the state of its request. */
export type LoadFrameProps = Partial<LoadState> & {
  loaderType?: LoaderType;
  errorTitle?: string;
  errorText?: string;
};

type Props = LoadFrameProps & {
  /** The spinner or the error takes one row, without `errorText`: for a single field among others. */
  isInline?: boolean;
  /** The loader lets the screen's own background show, as on a modal. */
  isTransparent?: boolean;
  children?: ReactNode;
};

/** Wraps content that depends on a request: renders the loader, the error with a retry button, or the children. */
export function SectionFrame({
  isLoading = false,
  loaderType,
  hasFailed = false,
  errorTitle,
  errorText,
  onRetry,
  isInline = false,
  isTransparent = false,
  children,
}: Props) {
  const { t } = useTranslation();
  if (isLoading && isInline) return <ActivityIndicator aria-label={t('Global:loading')} />;
  if (isLoading)
    return (
      <LoadingView loaderType={loaderType} backgroundStyle={isTransparent && { backgroundColor: 'transparent' }} />
    );
  if (!hasFailed) return children;
  const error = {
    title: errorTitle ?? t('Global:error.title'),
    buttonText: t('Global:tryAgain'),
    onButtonPress: onRetry,
  };
  if (isInline) return <InlineError {...error} />;
  return <FullScreenError {...error} subTitle={errorText} containerStyle={{ paddingHorizontal: Spacing.L }} />;
}

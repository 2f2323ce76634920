import { useEffect, useReducer, useState, type ComponentType, type ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame } from '../components/frames/SectionFrame';

type Module<Props> = { default: ComponentType<Props> };

/** A screen whose code is fetched when it is first shown, or earlier by `preload`. */
export type LazyScreen<Props> = { (props: Props): ReactNode; preload: () => Promise<void> };

export function lazyScreen<Props extends object>(load: () => Promise<Module<Props>>): LazyScreen<Props> {
  let loaded: Module<Props> | undefined;

  async function preload(): Promise<void> {
    loaded ??= await load();
  }

  function Lazy(props: Props) {
    const [shown, show] = useState(loaded);
    const [attempt, tryAgain] = useReducer((attempts: number) => attempts + 1, 0);
    const [failedAttempt, setFailedAttempt] = useState(-1);

    // Also when the code is there by now: it may have come after the first drawing, by somebody else's `preload`.
    useEffect(() => {
      preload().then(
        () => show(loaded),
        () => setFailedAttempt(attempt),
      );
    }, [attempt]);

    if (shown) return <shown.default {...props} />;
    return <Fetching hasFailed={failedAttempt === attempt} onRetry={tryAgain} />;
  }

  return Object.assign(Lazy, { preload });
}

function Fetching(state: { hasFailed: boolean; onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <SectionFrame isLoading={!state.hasFailed} loaderType="loadingCorva" errorText={t('Global:noInternet')} {...state}>
      {null}
    </SectionFrame>
  );
}

import { useEffect, useReducer, useState, type ComponentType, type ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame } from '../components/frames/SectionFrame';

type Module<Props> = { default: ComponentType<Props> };

/** A screen whose code is fetched when it is first shown, or earlier by `preload`. */
export type LazyScreen<Props> = { (props: Props): ReactNode; preload: () => Promise<void> };

type Options = {
  /** For what a screen can do without: nothing takes its place until its code is there. */
  isOptional?: boolean;
};

export function lazyScreen<Props extends object>(
  load: () => Promise<Module<Props>>,
  { isOptional = false }: Options = {},
): LazyScreen<Props> {
  let loaded: Module<Props> | undefined;

  async function preload(): Promise<void> {
    loaded ??= await load();
  }

  function Lazy(props: Props) {
    const [screenModule, setScreenModule] = useState(loaded);
    const [attempt, tryAgain] = useReducer((attempts: number) => attempts + 1, 0);
    const [failedAttempt, setFailedAttempt] = useState(-1);

    // Runs even if the module has loaded by now: another `preload` call may have finished after the first render.
    useEffect(() => {
      preload().then(
        () => setScreenModule(loaded),
        () => setFailedAttempt(attempt),
      );
    }, [attempt]);

    if (screenModule) return <screenModule.default {...props} />;
    return !isOptional && <Fallback hasFailed={failedAttempt === attempt} onRetry={tryAgain} />;
  }

  return Object.assign(Lazy, { preload });
}

function Fallback(state: { hasFailed: boolean; onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <SectionFrame
      isLoading={!state.hasFailed}
      loaderType="loadingCorva"
      errorText={t('Global:noInternet')}
      {...state}
    />
  );
}

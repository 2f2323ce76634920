import { useEffect, useReducer, useState, type ComponentType, type ReactNode } from 'react';
import { useTranslation } from '../../../i18n/useTranslation';
import { SectionFrame } from '../components/frames/SectionFrame';

type Module<Props> = { default: ComponentType<Props> };

/** A screen whose code is fetched when it is first shown, or earlier by `preload`. */
export type LazyScreen<Props> = { (props: Props): ReactNode; preload: () => Promise<void> };

export function lazyScreen<Props extends object>(load: () => Promise<Module<Props>>): LazyScreen<Props> {
  let Screen: ComponentType<Props> | undefined;

  async function preload(): Promise<void> {
    Screen ??= (await load()).default;
  }

  function Lazy(props: Props) {
    const [, showScreen] = useReducer((draws: number) => draws + 1, 0);
    const [attempt, tryAgain] = useReducer((attempts: number) => attempts + 1, 0);
    const [failedAttempt, setFailedAttempt] = useState(-1);

    useEffect(() => {
      let isShown = true;
      if (!Screen) {
        preload().then(
          () => isShown && showScreen(),
          () => isShown && setFailedAttempt(attempt),
        );
      }
      return () => {
        isShown = false;
      };
    }, [attempt]);

    if (Screen) return <Screen {...props} />;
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

import { create } from 'zustand';

type LanguageExperiments = { mobile_app_brazil: string; mobile_app_france: string };

/** The variants of the experiments that switch further languages on. Whoever reads the flags fills them in. */
export const useLanguageExperiments = create<LanguageExperiments>(() => ({
  mobile_app_brazil: 'control',
  mobile_app_france: 'control',
}));

/** Which languages are offered to this user. */
export function useTranslations() {
  const experiments = useLanguageExperiments();
  return {
    en: true,
    pt: experiments.mobile_app_brazil === 'test',
    fr: experiments.mobile_app_france === 'test',
  };
}

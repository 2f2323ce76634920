import { useEffect, useState } from 'react';
import { AppIntroduction } from './AppIntroduction';
import type { IntroductionStep } from './introductionSteps';

/** Notes that the step was shown, and leads on if there is nothing left to ask. Says whether the question may show. */
export function useQuestion(step: IntroductionStep, isDecided: () => Promise<boolean>): boolean {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    step.markAsAsked();
    void isDecided()
      .catch(() => false)
      .then((decided) => (decided ? AppIntroduction.goToNextStep() : setIsOpen(true)));
  }, [step, isDecided]);
  return isOpen;
}

import { useEffect, useState } from 'react';
import { AppIntroduction } from './AppIntroduction';
import type { IntroductionStep } from './introductionSteps';

/** Marks the step as shown, and skips it if the permission is already decided. Returns whether to show the prompt. */
export function usePermissionPrompt(step: IntroductionStep, isDecided: () => Promise<boolean>): boolean {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    step.markAsAsked();
    void isDecided()
      .catch(() => false)
      .then((decided) => (decided ? AppIntroduction.goToNextStep() : setIsVisible(true)));
  }, [step, isDecided]);
  return isVisible;
}

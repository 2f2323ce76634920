import { platform } from '@/platform/device';
import { ChoiceDialog } from './ChoiceDialog';
import { ChoiceSheet } from './ChoiceSheet';

/** A single-select picker in the platform's style: a wheel with a save button on iOS, a dialog on Android. */
export const ChoicePicker = { ios: ChoiceSheet, android: ChoiceDialog }[platform];

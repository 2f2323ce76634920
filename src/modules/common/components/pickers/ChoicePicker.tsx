import { platform } from '@/platform/device';
import { ChoiceDialog } from './ChoiceDialog';
import { ChoiceSheet } from './ChoiceSheet';

/** One choice out of many, made as the platform does: by a wheel and a save button, or by a touch in a dialog. */
export const ChoicePicker = { ios: ChoiceSheet, android: ChoiceDialog }[platform];

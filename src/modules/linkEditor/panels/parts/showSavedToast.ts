/*
 * Shows a success toast for three seconds, with a title only.
 */
import { Toast } from '@/modules/common';

export const showSavedToast = (title: string): void =>
  Toast.show({ type: 'success', title, message: '', timeToDismiss: 3000 });

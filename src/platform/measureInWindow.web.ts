/*
 * Browsers measure with the view's own method, on every platform version.
 */
import type { measureInWindow as nativeMeasure } from './measureInWindow';

export const measureInWindow: typeof nativeMeasure = (view, callback) => view.measureInWindow(callback);

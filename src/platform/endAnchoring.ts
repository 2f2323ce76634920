import type { ViewStyle } from 'react-native';
import { platform } from './device';

// Android scrolls slowly if the view is only flipped vertically.
const flip: ViewStyle = { transform: [{ ios: { scaleY: -1 }, android: { scale: -1 } }[platform]] };

/**
 * Styles for a scroll view that starts at its end and stays there while its height or its content grows. The view is
 * upside down, and its one child is turned back as a whole, so that screen readers meet the rows in reading order.
 */
export const endAnchored = { scrollView: flip, content: flip };

/** Converts a distance from the end into a scroll offset, and back. */
export const offsetFromEnd = (distance: number): number => distance;

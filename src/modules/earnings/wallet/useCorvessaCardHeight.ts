import { useWindowDimensions } from 'react-native';
import { Spacing } from '@/theme/Sizes';

/** The height of the card with the balance, which has the format of a bank card. */
export const useCorvessaCardHeight = (): number => (useWindowDimensions().width - Spacing.LG) / 1.59;

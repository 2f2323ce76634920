import { FullySupportedColors } from '@/theme/Colors';

/** Shared by the logo on screen and the one in the saved QR code. `markScale` is relative to the disc's diameter. */
export const logoDisc = { color: FullySupportedColors.Pansy, markScale: 0.56 };

import { bytesToHex } from '@noble/hashes/utils.js';
import { randomBytes } from '@/platform/random';

/** Comes back with the answer, so that the app can tell it from one that it never asked for. */
export const createState = (): string => bytesToHex(randomBytes(16));

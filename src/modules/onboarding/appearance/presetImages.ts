/*
 * Builds the addresses of the ready-made avatars, one for each colour, on the static assets host.
 */
import { Environment } from '@/core/settings/Environment';

const presetImage = (color: string) => `${Environment.STATIC_ASSETS_ENDPOINT}/images/default-avatars/${color}.webp`;

export const ProfileImageBlue = presetImage('blue');
export const ProfileImageGreen = presetImage('green');
export const ProfileImagePurple = presetImage('purple');

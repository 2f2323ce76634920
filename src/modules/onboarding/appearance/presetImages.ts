import { Environment } from '@/core/settings/Environment';

const version = 'b3f1c9a27d5e4086a1c4f7e2d90b68355ce17fa4';

const presetImage = (color: string) =>
  `${Environment.STATIC_ASSETS_ENDPOINT}/${version}/images/default-avatars/${color}.webp`;

export const ProfileImageBlue = presetImage('blue');
export const ProfileImageGreen = presetImage('green');
export const ProfileImagePurple = presetImage('purple');

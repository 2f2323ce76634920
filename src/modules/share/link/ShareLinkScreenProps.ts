/*
 * Types the `navigation` and `route` props of a share stack screen by its route name.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ShareLinkParameters } from '@/navigation/routes/RootParameters';

export type ShareLinkScreenProps<Name extends keyof ShareLinkParameters> = NativeStackScreenProps<
  ShareLinkParameters,
  Name
>;

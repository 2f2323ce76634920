/*
 * Types a share screen's props by its route name, including the route's parameters.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ShareParameters } from '@/navigation/routes/RootParameters';

export type ShareScreenProps<Name extends keyof ShareParameters> = NativeStackScreenProps<ShareParameters, Name>;

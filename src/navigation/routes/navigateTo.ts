import { navigateByName } from '@/core/handles/navigator';
import type { AppParameters } from './RootParameters';

type Arguments<Parameters> = undefined extends Parameters ? [parameters?: Parameters] : [parameters: Parameters];

/** Navigation for code outside screens. Does nothing while the route doesn't exist, as before sign-in. */
export function navigateTo<Name extends keyof AppParameters>(
  name: Name,
  ...[parameters]: Arguments<AppParameters[Name]>
): void {
  navigateByName(name, parameters);
}

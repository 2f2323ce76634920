import { Kind, type OperationDefinitionNode } from 'graphql';

const ENDPOINTS = ['main', 'gateway', 'wordpress'];

/** There is no default endpoint, because a forgotten one would only fail against the real service. */
export function assertEndpoint({ name, directives = [], selectionSet }: OperationDefinitionNode): void {
  // Takes the first argument's value without looking at the argument's name.
  const endpoint = directives.find((directive) => directive.name.value === 'endpoint')?.arguments?.[0]?.value;
  const isRest = selectionSet.selections.some((field) =>
    field.directives?.some((directive) => directive.name.value === 'rest'),
  );
  // A variable such as `$name` fails because its kind isn't STRING, and "Gateway" because case
  // counts.
  const isValid = isRest ? !endpoint : endpoint?.kind === Kind.STRING && ENDPOINTS.includes(endpoint.value);
  if (isValid) return;
  const choices = ENDPOINTS.map((choice) => `"${choice}"`).join(' | ');
  throw new Error(`${name?.value} needs either @endpoint(name: ${choices}) or a field with @rest, not both`);
}

import { ApolloLink, CombinedGraphQLErrors, type OperationVariables } from '@apollo/client';
import { Kind, valueFromASTUntyped, type FieldNode } from 'graphql';
import { map } from 'rxjs';
import { Failure } from '@/core/errors/Failure';
import { clientDirectiveOf, operationOf } from './clientDirectives';

/** The service reported no error, but its response lacks the field that was requested. */
export class EmptyResponse extends Failure {
  override name = 'EmptyResponse';

  constructor(field: string) {
    super('unexpected', `The response has no value for ${field}`);
  }
}

/**
 * Fails a response whose root field is missing or null, so that it neither counts as success nor overwrites the cache.
 * An operation for which null is a valid result declares `@allowNull`.
 */
export const createEmptyResponseLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      map((result) => {
        const data = 'data' in result ? result.data : undefined;
        const field = findEmptyField(operation, data ?? {});
        if (field === undefined) return result;
        // The service's own errors say more. Throwing them keeps the null out of the cache under any error policy.
        throw 'errors' in result && result.errors?.length
          ? new CombinedGraphQLErrors(result)
          : new EmptyResponse(field);
      }),
    ),
  );

function findEmptyField({ query, variables }: ApolloLink.Operation, data: Record<string, unknown>) {
  const allowsNull = clientDirectiveOf(query, 'allowNull') !== undefined;
  return operationOf(query)
    ?.selectionSet.selections.filter((selection) => selection.kind === Kind.FIELD)
    .filter((field) => isRequested(field, variables))
    .map(({ alias, name }) => (alias ?? name).value)
    .find((key) => data[key] === undefined || (data[key] === null && !allowsNull));
}

const isRequested = ({ directives = [] }: FieldNode, variables: OperationVariables) =>
  directives.every(({ name, arguments: [condition] = [] }) => {
    const value = condition && valueFromASTUntyped(condition.value, variables);
    return !(name.value === 'skip' && value) && !(name.value === 'include' && !value);
  });

import {
  getNullableType,
  isAbstractType,
  isEnumType,
  isLeafType,
  isListType,
  isNonNullType,
  isObjectType,
  type GraphQLFieldResolver,
  type GraphQLOutputType,
  type GraphQLSchema,
} from 'graphql';
import type { Call } from './call.ts';
import { Refusal } from './refusal.ts';

const EMPTY_SCALARS: Record<string, unknown> = { Int: 0, Float: 0, Boolean: false, String: '' };

/**
 * Answers each field that has no resolver of its own with what the record carries, else with the emptiest value
 * that the schema allows. Nothing is made up for a mutation: one that no area answers is refused.
 */
export function createDefaultResolver(schema: GraphQLSchema): GraphQLFieldResolver<unknown, Call> {
  const emptyValue = (type: GraphQLOutputType, id: string, isRoot: boolean): unknown => {
    const named = getNullableType(type);
    if (isListType(named)) return isNonNullType(type) || isRoot ? [] : null;
    if (!isNonNullType(type) && (!isRoot || isLeafType(named))) return null;
    if (isEnumType(named)) return named.getValues()[0]?.value;
    if (isAbstractType(named)) return { __typename: schema.getPossibleTypes(named)[0]?.name };
    if (isObjectType(named)) return {};
    return named.name === 'ID' ? id : (EMPTY_SCALARS[named.name] ?? {});
  };

  return (record, args, call, { fieldName, parentType, returnType }) => {
    const own = isRecord(record) ? record[fieldName] : undefined;
    if (own !== undefined) return typeof own === 'function' ? own.call(record, args, call) : own;
    if (parentType === schema.getMutationType())
      throw new Refusal(501, 'NOT_BUILT', `The local service doesn't answer ${fieldName} yet`);
    return emptyValue(returnType, `${parentType.name}.${fieldName}`, parentType === schema.getQueryType());
  };
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

import { getOperationAST, Kind, visit, type DocumentNode, type FieldNode } from 'graphql';
import { GATEWAY_FIELDS } from './gatewayFields.ts';

export const MAIN_PATH = '/graphql';
export const GATEWAY_PATH = '/gateway/graphql';
/** The content site is public. It serves none of the schema's fields. */
export const CONTENT_PATH = '/content/graphql';

/** Each root field of the operation, with the path of the endpoint that serves it. */
export const routesOf = (document: DocumentNode, operationName?: string) =>
  (getOperationAST(document, operationName)?.selectionSet.selections ?? [])
    .filter((selection) => selection.kind === Kind.FIELD)
    .map((field) => ({ field: field.name.value, path: isOnGateway(field) ? GATEWAY_PATH : MAIN_PATH }));

const isOnGateway = (field: FieldNode) => GATEWAY_FIELDS.has(field.name.value) || selectsSocialFeeds(field);

/** The one nested field that only the gateway serves; it is reached through `currentUser`. */
function selectsSocialFeeds(root: FieldNode): boolean {
  const names = new Set<string>();
  visit(root, { Field: ({ name }) => void names.add(name.value) });
  return names.has('socialFeeds');
}

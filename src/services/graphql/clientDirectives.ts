import { DocumentTransform } from '@apollo/client';
import { Kind, type DirectiveNode, type DocumentNode, type OperationDefinitionNode } from 'graphql';

/** The operation-level directives of src/api/clientDirectives.graphql. */
const CLIENT_DIRECTIVES = ['endpoint', 'allowNull'] as const;
type ClientDirective = (typeof CLIENT_DIRECTIVES)[number];

export const operationOf = (document: DocumentNode): OperationDefinitionNode | undefined =>
  document.definitions.find((node) => node.kind === Kind.OPERATION_DEFINITION);

export const clientDirectiveOf = (document: DocumentNode, name: ClientDirective): DirectiveNode | undefined =>
  operationOf(document)?.directives?.find((directive) => directive.name.value === name);

/** The endpoint that the operation declares. Undefined for REST operations. */
export function endpointOf(document: DocumentNode): string | undefined {
  const name = clientDirectiveOf(document, 'endpoint')?.arguments?.[0]?.value;
  return name?.kind === Kind.STRING ? name.value : undefined;
}

const isForService = ({ name }: DirectiveNode) => !CLIENT_DIRECTIVES.some((own) => own === name.value);

/** Memoised per document, which keeps the HTTP link's cache of printed queries effective. */
const removeClientDirectives = new DocumentTransform((document) => ({
  ...document,
  definitions: document.definitions.map((node) =>
    node.kind === Kind.OPERATION_DEFINITION ? { ...node, directives: node.directives?.filter(isForService) } : node,
  ),
}));

/** The document as the service receives it: it would reject directives that it doesn't know. */
export const withoutClientDirectives = (document: DocumentNode): DocumentNode =>
  removeClientDirectives.transformDocument(document);

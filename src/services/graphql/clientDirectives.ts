import { DocumentTransform } from '@apollo/client';
import { Kind, type DirectiveNode, type DocumentNode, type OperationDefinitionNode } from 'graphql';

/** The operation-level directives of src/api/clientDirectives.graphql. */
const CLIENT_DIRECTIVES = ['allowNull'] as const;
type ClientDirective = (typeof CLIENT_DIRECTIVES)[number];

export const operationOf = (document: DocumentNode): OperationDefinitionNode | undefined =>
  document.definitions.find((node) => node.kind === Kind.OPERATION_DEFINITION);

export const clientDirectiveOf = (document: DocumentNode, name: ClientDirective): DirectiveNode | undefined =>
  operationOf(document)?.directives?.find((directive) => directive.name.value === name);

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

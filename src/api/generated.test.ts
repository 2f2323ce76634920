/*
 * Checks the code generator's output through the generated modules: how much they export, how it
 * is named and in which order it comes. The exports of the operations module are split once into
 * names and documents, which the tests below share. Enumerations are read through the same helpers
 * that the app uses.
 */
import { Kind, type DocumentNode } from 'graphql';
import { isValueOf, valuesOf } from './enumeration';
import * as enumerations from './generated/enumerations';
import * as operations from './generated/operations';

const names = Object.keys(operations);
/**
 * Hooks are functions and drop out here; whatever else the module exports is taken for a document.
 */
const documents = Object.entries(operations).flatMap(([name, value]) =>
  typeof value === 'function' ? [] : [{ name, document: value }],
);
/**
 * A definition of any other kind appears as its kind, so a stray one breaks the comparison instead
 * of going unnoticed.
 */
const definitions = (document: DocumentNode) =>
  document.definitions.map((node) =>
    node.kind === Kind.OPERATION_DEFINITION || node.kind === Kind.FRAGMENT_DEFINITION ? node.name?.value : node.kind,
  );
/**
 * A fragment's document holds no operation and is counted under neither kind.
 */
const ofKind = (kind: string) =>
  documents.filter(({ document }) =>
    document.definitions.some((node) => 'operation' in node && node.operation === kind),
  );

/** The least number of each, so that none gets lost. Adding one needs no edit here. */
test.each([
  ['queries', ofKind('query'), 81],
  ['mutations', ofKind('mutation'), 99],
  ['fragments', names.filter((name) => name.endsWith('FragmentDoc')), 26],
  ['hooks', names.filter((name) => name.startsWith('use')), 342],
  ['enumerations', Object.keys(enumerations), 124],
  ['link types', valuesOf(enumerations.LinkType), 320],
  ['message codes', valuesOf(enumerations.MessageCode), 59],
])('all %s are generated', (_, generated, count) => {
  expect(generated.length).toBeGreaterThanOrEqual(count);
});

test('names keep the spelling of the operation but for a capital first letter', () => {
  expect(names).toEqual(
    expect.arrayContaining([
      'GetLinksDocument',
      'useGetLinksQuery',
      'useGetLinksLazyQuery',
      'useGetLinksSuspenseQuery',
      'useGetMailChimpListsQuery',
      'useUpdateCorvessaBackendLinkMutation',
      'LinkFragmentFragmentDoc',
      'ProductFragmentDoc',
    ]),
  );
});

test('a document is complete by itself: the operation, then each fragment after those that it needs', () => {
  expect(definitions(operations.GetLinksDocument)).toEqual(['getLinks', 'LinkFragmentPartial', 'LinkFragment']);
  // In a fragment's own document that fragment takes the operation's place at the front, ahead of
  // the LinkFragmentPartial that it needs.
  expect(definitions(operations.LinkFragmentFragmentDoc)).toEqual(['LinkFragment', 'LinkFragmentPartial']);
});

test('enumerations keep the spelling and the order of their values', () => {
  const { LinkType, VisualLinkPreviewLayoutOption, CommerceConciergeShopState, ServiceIntegrationStatus, ButtonType } =
    enumerations;
  // Arrays are compared by position, so a changed order fails too.
  expect(valuesOf(CommerceConciergeShopState)).toEqual(['TYPE_1', 'TYPE_2', 'TYPE_3']);
  // Keys are recased but values are not: TYPE_1 keeps its underscore in the key Type_1, while
  // action_required loses it in ActionRequired.
  expect([
    LinkType.Mx3ChSong,
    LinkType.Flight13Album,
    VisualLinkPreviewLayoutOption.FeaturedSubscribe,
    CommerceConciergeShopState.Type_1,
    ServiceIntegrationStatus.ActionRequired,
    ButtonType.Formal2Stroke,
  ]).toEqual(['MX3CH_SONG', 'FLIGHT13_ALBUM', 'featuredSubscribe', 'TYPE_1', 'action_required', 'FORMAL2_STROKE']);
  // The match is case-sensitive, and null is simply no value.
  expect([isValueOf(LinkType, 'CLASSIC'), isValueOf(LinkType, 'classic'), isValueOf(LinkType, null)]).toEqual([
    true,
    false,
    false,
  ]);
});

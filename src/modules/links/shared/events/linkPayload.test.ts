/*
 * Checks the analytics payload of a plain link with a few fields overridden per row.
 * `toMatchObject` ignores payload fields that a row doesn't list, so each row names just those
 * that its override concerns.
 */
import type { LinkPayload } from '@/eventTracking/schemaEvents';
import type { LinkMember } from '../Link';
import { getTransformedLink } from './linkPayload';

/**
 * Has no context, modifiers or parent, so the row without overrides shows the fallbacks.
 */
const plain = { id: 42, type: 'CLASSIC', title: 'A', url: 'https://example.com', active: true, status: 'ACTIVE' };

// The mail row loses its address in `url` but stays valid, and `featuredSubscribe` counts as
// Classic because only the exact featured layout is reported as such.
test.each<[overrides: object, payload: Partial<LinkPayload>]>([
  [{}, { id: '42', status: 'Active', visibility: 'Visible', isValid: 'Valid', platform: '', parentId: undefined }],
  [
    { url: null, active: false, status: 'DRAFT' },
    { url: '', isValid: 'Invalid', visibility: 'Hidden', status: undefined },
  ],
  [{ url: 'mailto:maya@example.com' }, { url: 'mailto:', isValid: 'Valid' }],
  [
    { modifiers: { layoutOption: 'featured' }, parent: 7 },
    { layoutType: 'Featured', parentId: 7 },
  ],
  [{ modifiers: { layoutOption: 'featuredSubscribe' } }, { layoutType: 'Classic' }],
  [{ context: { layoutOption: 'grid' } }, { collectionLayout: 'grid', linkInteractionBehaviour: undefined }],
  [
    { context: { __typename: 'ExtensionLinkContext', linkTypeId: 'faq', embedOption: 'LINK_OFF' } },
    { platform: 'faq', linkInteractionBehaviour: 'Outbound Link', collectionLayout: undefined },
  ],
])('a link with %j is reported as %j', (overrides, payload) => {
  expect(getTransformedLink({ ...plain, ...overrides } as LinkMember)).toMatchObject(payload);
});

/*
 * Checks the limits of the two eligibility rules: the number of views, and the moderation
 * decisions on a profile and its links.
 */
import { ContentModerationAction } from '@/api/generated/enumerations';
import { DISALLOWED_CONTENT_LABELS, hasDisallowedContent, hasMinimumViews } from './eligibility';

// Exactly 2 views fail against 2, as the bound itself is excluded, and undefined counts as 0.
test.each([
  [undefined, false],
  [2, false],
  [3, true],
])('%s views are more than 2: %s', (views, isEnough) => expect(hasMinimumViews(views, 2)).toBe(isEnough));

const { Quarantine, Safe, Wall } = ContentModerationAction;

// Wall is harmless because it isn't among the labels. The last row puts Safe first, so looking
// only at the first decision would fail it.
test.each([
  ['no decisions', [], [], false],
  ['harmless decisions', [Safe], [Wall], false],
  ['a decision against the profile', [Quarantine], [], true],
  ['a decision against one link', [], [Safe, Quarantine], true],
])('%s', (_, profile, link, isDisallowed) => {
  const decide = (actions: ContentModerationAction[]) => ({
    __typename: 'ContentModerationActions' as const,
    actions: actions.map((action) => ({ __typename: 'ContentModerationDecision' as const, action, rules: [] })),
  });
  const content = {
    getPublicProfile: { __typename: 'PublicProfile' as const, contentModerationActions: decide(profile) },
    getPublicLinks: [{ __typename: 'PublicLink' as const, id: '1', contentModerationActions: decide(link) }],
  };
  expect(hasDisallowedContent(content, DISALLOWED_CONTENT_LABELS)).toBe(isDisallowed);
});

/*
 * Runs the short-link mutations through GraphQL and follows the resulting URLs with plain fetches,
 * as a visitor would. The steps build on each other: later refusals rely on the paths and links
 * made earlier.
 */
import { createService } from '../../service.ts';
import { callerOf } from '../../testing/caller.ts';

it('creates one short link per link, which redirects to its destination and can only move to a free path', async () => {
  const service = createService();
  const [maya, theo] = [callerOf(service, 'maya@example.com'), callerOf(service, 'theo@example.com')];
  const { id, uuid: accountUuid } = await maya.account();
  // Two classic links are needed among the first nine: one to rename, one to collide with it.
  const [link, other] = (
    await maya.graphql('{ getLinks(numberOfLinks: 9) { items { id type } } }')
  ).getLinks.items.filter(({ type }: { type: string }) => type === 'CLASSIC');
  const create = async (linkId: number, destinationUrl: string) =>
    (
      await maya.graphql(
        'mutation ($a: ID!, $l: ID!, $d: String!, $i: ID!) { getOrCreateLink(link: { accountUuid: $a, linkId: $l, destinationUrl: $d, accountId: $i }) { uuid sourceUrl destinationUrl } }',
        { a: accountUuid, l: String(linkId), d: destinationUrl, i: String(id) },
      )
    ).getOrCreateLink;
  const rename = (caller: typeof maya, path: string, uuid: string) =>
    caller.graphql('mutation ($link: UpdateLinkPath!) { updateShortLinkPath(link: $link) { sourceUrl } }', {
      link: { path, accountUuid, uuid },
    });

  const first = await create(link.id, 'https://pots.example/');
  // The link id decides, not the destination, so the second URL is ignored.
  expect(await create(link.id, 'https://elsewhere.example/')).toEqual(first);
  // The refusal must leave nothing stored for this link; otherwise the next create would return
  // that entry.
  await expect(create(other.id, 'javascript:alert(1)')).rejects.toThrow('BAD_USER_INPUT');
  const second = await create(other.id, 'mailto:maya@example.com');

  const { updateShortLinkPath } = await rename(maya, 'new-pots', first.uuid);
  const response = await service.fetch(updateShortLinkPath.sourceUrl);
  expect(response.headers.get('location')).toBe('https://pots.example/');
  // A rename replaces the path on the same entry, so the old one leads nowhere.
  expect((await service.fetch(first.sourceUrl)).status).toBe(404);

  await expect(rename(maya, 'new-pots', second.uuid)).rejects.toThrow('PATH_UNAVAILABLE');
  await expect(rename(maya, 'taken', second.uuid)).rejects.toThrow('PATH_UNAVAILABLE');
  // One character over the limit of 120.
  await expect(rename(maya, 'x'.repeat(121), second.uuid)).rejects.toThrow('BAD_USER_INPUT');
  // This path is well formed and free, so only the ownership can cause the refusal.
  await expect(rename(theo, 'mine-now', first.uuid)).rejects.toThrow('NOT_FOUND');
});

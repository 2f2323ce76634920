/*
 * Saves and reorders icons through GraphQL and reads them back from the account. A fresh service
 * for each case keeps the seeded icons from being affected by earlier cases.
 */
import { createService } from '../../service.ts';
import { callerOf } from '../../testing/caller.ts';

const ICONS = '{ currentUser { selectedAccount { socialLinks { type url active position } } } }';

async function openIcons() {
  const maya = callerOf(createService(), 'maya@example.com');
  return {
    maya,
    // The resolver sorts by position, so the order of this list is itself what the reorder test
    // checks.
    read: async (): Promise<{ type: string; url: string }[]> =>
      (await maya.graphql(ICONS)).currentUser.selectedAccount.socialLinks,
    save: (type: string, url: string) =>
      maya.graphql('mutation ($icon: SocialLinkInput!) { updateSocialLink(updateSocialLink: $icon) { user { id } } }', {
        icon: { type, url, active: true },
      }),
  };
}

// The kept forms differ by platform: Threads keeps the @ while Instagram drops it, and WhatsApp
// drops the plus. Etsy has no short form, so its web URL stays as entered, and an empty entry is
// accepted as it is.
it.each([
  ['INSTAGRAM', '@mayas.pots', 'https://instagram.com/mayas.pots'],
  ['THREADS', '@maya', 'https://www.threads.net/@maya'],
  ['EMAIL_ADDRESS', 'hi@maya.example', 'mailto:hi@maya.example'],
  ['WHATSAPP', '+351912345678', 'https://api.whatsapp.com/send?phone=351912345678'],
  ['ETSY', 'https://maya.etsy.com/', 'https://maya.etsy.com/'],
  ['TIKTOK', '', ''],
])('stores a %s icon entered as "%s" as "%s"', async (type, entered, kept) => {
  const { read, save } = await openIcons();
  await save(type, entered);
  expect((await read()).find((icon) => icon.type === type)?.url).toBe(kept);
});

// A web URL is no way out for platforms whose prefix isn't a web address, such as mailto. The
// phone number fails because it lacks the leading plus and country code.
it.each([
  ['WEBSITE', 'javascript:alert(1)'],
  ['EMAIL_ADDRESS', 'https://maya.example'],
  ['PHONE', '0912'],
])('refuses an icon of %s that leads to %s', async (type, entered) => {
  await expect((await openIcons()).save(type, entered)).rejects.toThrow('BAD_USER_INPUT');
});

it('saves a new order, and refuses duplicate positions', async () => {
  const { maya, read } = await openIcons();
  const wanted = (await read()).map(({ type }) => type).toReversed();
  const reorder = (placeOf: (index: number) => number) =>
    maya.graphql(
      'mutation ($order: SocialLinkReorderInput!) { reorderSocialLinks(reorderSocialLinks: $order) { user { id } } }',
      { order: { socialLinks: wanted.map((type, index) => ({ type, position: placeOf(index) })) } },
    );
  await reorder((index) => index);
  // With every icon at place 0, the second one breaks the count from 0. The read below then shows
  // that the refused call left the earlier order alone.
  await expect(reorder(() => 0)).rejects.toThrow('BAD_USER_INPUT');
  expect((await read()).map(({ type }) => type)).toEqual(wanted);
});

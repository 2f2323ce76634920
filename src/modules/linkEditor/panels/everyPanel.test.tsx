/*
 * Runs the same two tests on every entry of `cases`: the panel's main change must reach the
 * service and show on screen, and a refused change must raise an error toast and leave the stored
 * link as it was. A case names the link to open, the mutation, the change to make and two probes,
 * `isShown` for the panel and `isStored` for the service's data. A new case needs a link for which
 * both probes are false before the change.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { LinkConfig } from '@/modules/links/shared/constants';
import { musician, openEditor, type EditorOptions, type StoredLink } from '@test/renderEditor';
import { enter, press } from '@test/userActions';

type Case = EditorOptions & {
  /** The mutation that the change sends. */
  operation: string;
  /** Makes the panel's main change. */
  change: () => Promise<unknown>;
  /** Whether the panel shows the change. */
  isShown: () => boolean;
  /** Whether the service has it. */
  isStored: (link: StoredLink) => boolean;
  /** It stays in its field after a refusal. */
  isText?: true;
  /** The icon that the change adds to the link's row, or with `false` takes away. The row must be on the first page. */
  rowIcon?: [label: RegExp, isShown: boolean];
};

/**
 * Searches the panel alone, so the same text elsewhere on the screen can't satisfy a case. It is a
 * function so that each probe looks up the current panel.
 */
const panel = () => within(screen.getByTestId('config-panel'));
/**
 * `queryByRole` returns null for no match but throws for several, so the name must fit a single
 * checked control.
 */
const isChecked = (role: string, name: string | RegExp) => panel().queryByRole(role, { name, checked: true }) !== null;

/** An embed panel, set to link off. `mutation` is the kind in the operation's name. */
const linkOff = (title: string, mutation: string, option: RegExp, user?: string): Case => ({
  title,
  user,
  operation: `set${mutation}LinkContext`,
  // The same pattern presses the option and later finds it checked. The link must not be linking
  // off yet, since the first test expects `isStored` to be false at the start.
  change: () => press(option, 'radio'),
  isShown: () => isChecked('radio', option),
  isStored: ({ context }) => context?.embedOption === 'LINK_OFF',
});

const cases: Record<string, Case> = {
  layout: {
    title: 'How a mug is made',
    tab: LinkConfig.layout,
    flags: { enable_visual_link_previews: true },
    operation: 'setLinkModifiers',
    change: () => press(/^Featured/, 'radio'),
    isShown: () => isChecked('radio', /^Featured/),
    isStored: ({ modifiers }) => modifiers.layoutOption === 'featured',
    rowIcon: [/Layout/, true],
  },
  thumbnail: {
    title: 'New from the kiln: the winter glaze',
    tab: LinkConfig.thumbnail,
    operation: 'setLinkModifiers',
    // The same label is pressed twice: first on the panel, then on what that press brings up,
    // which `findByText` waits for.
    async change() {
      await press('Delete Thumbnail');
      await fireEvent.press(await screen.findByText('Delete Thumbnail'));
    },
    isShown: () => panel().queryByText('Add a thumbnail to this link') !== null,
    // The comparison is strict, so an undefined `thumbnailUrl` doesn't count as deleted.
    isStored: ({ modifiers }) => modifiers.thumbnailUrl === null,
    rowIcon: [/Thumbnail/, false],
  },
  redirect: {
    title: 'How a mug is made',
    tab: LinkConfig.expressLink,
    operation: 'setLinkModifiers',
    change: () => press('Enable Redirect'),
    isShown: () => panel().queryByRole('timer') !== null,
    // The redirect counts as stored only while its end lies in the future. An end that can't be
    // parsed gives `NaN`, for which the comparison is false.
    isStored: ({ modifiers }) => Date.parse(modifiers.forwardingEnd ?? '') > Date.now(),
    rowIcon: [/Redirect/, true],
  },
  schedule: {
    title: 'Winter market at the old tram depot',
    tab: LinkConfig.scheduledLink,
    operation: 'setLinkModifiers',
    change: () => press('Clear Schedule'),
    isShown: () => panel().queryByText('Select date and time') !== null,
    // Clearing must reach both ends; with only one of them null the case is not yet stored.
    isStored: ({ modifiers }) => modifiers.scheduleStart === null && modifiers.scheduleEnd === null,
    rowIcon: [/Schedule/, false],
  },
  lock: {
    title: 'How a mug is made',
    tab: LinkConfig.gatedLink,
    operation: 'setLinkGatingRule',
    change: () => press(/^Sensitive Content/, 'checkbox'),
    isShown: () => isChecked('checkbox', /^Sensitive Content/),
    // The rule must come first in the active order. A missing order gives undefined and counts as
    // not stored.
    isStored: ({ gate }) => gate.activeOrder?.[0] === 'sensitiveContent',
    rowIcon: [/Lock/, true],
  },
  priority: {
    title: 'New from the kiln: the winter glaze',
    tab: LinkConfig.priorityLink,
    operation: 'setLinkModifiers',
    change: () => press(/^Don't prioritize/, 'radio'),
    isShown: () => isChecked('radio', /^Don't prioritize/),
    isStored: ({ modifiers }) => modifiers.animation === null,
    rowIcon: [/Prioritize/, false],
  },
  request: {
    title: 'A plate with your name on it',
    tab: LinkConfig.request,
    operation: 'setRequestLinkContext',
    change: () => press(/^Delete Amount/),
    isShown: () => panel().queryByDisplayValue('54') === null,
    // The field shows 54 where the context holds 5400, so amounts are stored in hundredths.
    // Searching the serialised options spares the test from knowing where in them the amount sits.
    isStored: ({ context }) => !JSON.stringify(context?.options).includes('5400'),
  },
  tip: {
    title: 'Buy me a bag of clay',
    tab: LinkConfig.commercePay,
    operation: 'setCommercePayLinkContext',
    change: () => press(/transaction fees/, 'checkbox'),
    isShown: () => isChecked('checkbox', /transaction fees/),
    isStored: ({ context }) => context?.helpCoverFees === true,
  },
  form: {
    title: 'Ask me anything',
    tab: LinkConfig.form,
    operation: 'setFormLinkContext',
    change: () => enter('Email address*', 'studio@example.com'),
    isShown: () => panel().queryByDisplayValue('studio@example.com') !== null,
    isStored: ({ context }) => context?.emailRecipient === 'studio@example.com',
    isText: true,
  },
  YouTube: { ...linkOff('How a mug is made', 'Youtube', /^Link off to YouTube/), rowIcon: [/YouTube/, false] },
  Twitch: linkOff('Thursdays, live from the attic', 'Twitch', /^Link off/, musician),
  Facebook: linkOff('Live at the harbour', 'Facebook', /^Link off/, musician),
  Vimeo: linkOff('A film about a van', 'Vimeo', /^Link off/, musician),
  TikTok: linkOff('Trimming, very close', 'TikTok', /^Go directly/),
  Clubhouse: linkOff('Songwriters’ Sunday', 'Clubhouse', /^Link off/, musician),
  Pinterest: linkOff('Colours of this year', 'Pinterest', /^Link off/),
  X: linkOff('We have a date!', 'Twitter', /^Link off to X/, musician),
  Spotify: linkOff('Songs for the wheel', 'Spotify', /^Take visitors/),
  RSS: linkOff('Studio diary', 'RssFeed', /^Link off/),
  Spring: linkOff('Shirts and mugs', 'Spring', /^Link off/, musician),
  Music: { ...linkOff('Window Seat', 'Music', /^Take visitors/, musician), rowIcon: [/Music/, false] },
  collection: {
    title: 'Workshops in Lisbon',
    operation: 'setGroupLinkContext',
    change: () => press(/^Carousel/, 'radio'),
    isShown: () => isChecked('radio', /^Carousel/),
    isStored: ({ context }) => context?.layoutOption === 'carousel',
  },
  'Link app': {
    user: musician,
    title: 'The listeners’ corner',
    tab: LinkConfig.extension,
    operation: 'setExtensionLinkContext',
    change: () => press(/^Link off to Reddit/, 'radio'),
    // Linking off must also take away the "Posts to show" setting, not just check the radio
    // button.
    isShown: () => isChecked('radio', /^Link off to Reddit/) && !panel().queryByText('Posts to show'),
    isStored: ({ context }) => context?.embedOption === 'LINK_OFF',
  },
  'Text link app': {
    title: 'How I pack and send',
    tab: LinkConfig.extension,
    operation: 'UpdateCorvessaBackendLink',
    change: () => enter('What you want to say', 'In straw.'),
    isShown: () => panel().queryByDisplayValue('In straw.') !== null,
    // This context keeps its data as a JSON string, so the comparison depends on the exact
    // spacing.
    isStored: ({ context }) => context?.data === '{"text":"In straw."}',
    isText: true,
  },
  Amazon: {
    title: 'My tools',
    tab: LinkConfig.amazonAffiliate,
    operation: 'setLinkModifiers',
    change: () => press('Full colour', 'radio'),
    isShown: () => isChecked('radio', 'Full colour'),
    isStored: ({ modifiers }) => modifiers.amazonAffiliate?.style === 'FULL',
  },
};

/**
 * Looks through hidden elements too, so that the row is found even while the open editor hides the
 * list behind it from accessibility queries.
 */
function hasRowIcon(title: string, label: RegExp): boolean {
  const hidden = { includeHiddenElements: true };
  const rows = screen.getAllByTestId('linkListItemContainer', hidden);
  const row = rows.find((candidate) => within(candidate).queryByText(title, hidden));
  // A missing row must throw: returning false would satisfy the cases that expect an icon to be
  // gone.
  if (!row) throw new Error(`No row "${title}"`);
  return within(row).queryByLabelText(label, hidden) !== null;
}

// The fields that only the tests use are taken out of the case here, and what remains in `options`
// goes to `openEditor`.
describe.each(Object.entries(cases))(
  '%s',
  (_, { operation, change, isShown, isStored, isText = false, rowIcon, ...options }) => {
    test('the main change reaches the service and the row', async () => {
      const { stored, toasts } = await openEditor(options);
      // Without this check, a link that already had the value would pass even if the change did
      // nothing.
      expect(isStored(stored)).toBe(false);
      await change();
      // `stored` is probed again at each attempt, so it must reflect what the service holds now
      // and not a snapshot from the opening. Both probes are compared together, so a failure shows
      // which side is behind.
      await waitFor(() => expect([isStored(stored), isShown()]).toEqual([true, true]));
      // Without a `rowIcon` both sides are undefined and this passes at once. Otherwise the icon's
      // presence must equal the flag, so a deleted thumbnail expects `false`.
      await waitFor(() => expect(rowIcon && hasRowIcon(options.title, rowIcon[0])).toBe(rowIcon?.[1]));
      // Toasts of other types are allowed; only errors fail the test.
      expect(toasts.filter(({ type }) => type === 'error')).toEqual([]);
    });

    test('a refusal says so, and the stored value returns, unless it is a text', async () => {
      const { service, stored, toasts } = await openEditor(options);
      // The refusal has to be in place before the change, which may send its mutation straight
      // away. It names the case's own operation, so a wrong name in a case would leave the change
      // unrefused and fail the test.
      service.controls.refuse({ operation, message: 'No' });
      await change();
      // `toMatchObject` also compares an array's length, so exactly one toast may appear.
      await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
      // A choice goes back to the stored state, giving `[false, false]`. Typed text stays in its
      // field so that it needn't be typed again, so the two cases with `isText` expect `[false,
      // true]`.
      await waitFor(() => expect([isStored(stored), isShown()]).toEqual([false, isText]));
    });
  },
);

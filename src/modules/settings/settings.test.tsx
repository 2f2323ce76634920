/*
 * Runs one scenario for a table of settings, each through the whole app and a fake service. The
 * first save is refused, the same input is entered once more and accepted, and the page is then
 * left and opened again to see that the value was stored. An entry says how to reach its control,
 * what it holds before and after, and which request should result.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { goBack, navigate, renderApp } from '@test/renderApp';
import { selectedAccount } from '@test/switchAccount';

const openRow = async (title: string) => fireEvent.press(await screen.findByTestId(title));

/**
 * The type of `stored` decides how an entry is handled: a boolean is a switch, a string a text
 * field. `value` has to be of the same type.
 */
type Entry = {
  row: string;
  /** Presses on the way to the control. */
  via?: string;
  /** Of the field or the switch. */
  label: string | RegExp;
  value: string | boolean;
  stored: string | boolean;
  /**
   * Left out for settings that are saved with a PUT to the selected account.
   */
  operation?: string;
  /**
   * Compared with `toMatchObject`, so the real body may hold more fields than these.
   */
  sends: object;
};

const account = (fields: object) => ({ account: fields });

const entries: Entry[] = [
  {
    row: 'Support Banner',
    label: 'Show your support',
    stored: false,
    value: true,
    sends: account({ donations_active: true, cause_banner: 'BLM' }),
  },
  {
    row: 'Sensitive Material',
    label: 'Sensitive Material',
    stored: false,
    value: true,
    sends: account({ content_warning: 'generic' }),
  },
  {
    row: 'SEO',
    label: 'Description',
    stored: 'Hand-thrown stoneware from Lisbon. New pieces every first Friday.',
    value: 'Pots',
    sends: account({ meta_description: 'Pots' }),
  },
  {
    row: 'Analytics Integrations',
    via: 'Facebook Pixel ID',
    label: 'Pixel ID',
    stored: '',
    value: '1234',
    sends: account({ facebook_pixel_id: '1234' }),
  },
  {
    row: 'Subscribe',
    label: 'Let visitors subscribe',
    stored: true,
    value: false,
    operation: 'setNotificationsSettings',
    sends: { enabled: false },
  },
  {
    row: 'Social Icons',
    label: 'Instagram Username',
    stored: '@mayamakes',
    value: '@mayathrows',
    operation: 'UpdateSocialLink',
    sends: { updateSocialLink: { type: 'INSTAGRAM', url: '@mayathrows', active: true } },
  },
  {
    row: 'Affiliate Program',
    label: 'Affiliate token ID',
    stored: '',
    value: '11lmaya',
    operation: 'createAffiliateToken',
    sends: { createAffiliateToken: { program: 'apple', token: '11lmaya' } },
  },
  {
    row: 'My Information',
    label: 'Name',
    stored: 'Maya Okafor',
    value: 'Maya O.',
    operation: 'UpdateUser',
    sends: { input: { name: 'Maya O.' } },
  },
];

/**
 * Looked up again for each use, since reopening the page mounts a new control.
 */
const findControl = ({ label, stored }: Entry) =>
  typeof stored === 'boolean' ? screen.findByRole('switch', { name: label }) : screen.findByLabelText(label);

async function enter(entry: Entry) {
  const control = await findControl(entry);
  if (typeof entry.value === 'boolean') return fireEvent(control, 'valueChange', entry.value);
  await fireEvent.changeText(control, entry.value);
  await fireEvent(control, 'blur');
}

const expectShown = (entry: Entry, value: Entry['value']) =>
  waitFor(async () => {
    const control = await findControl(entry);
    // The string check comes first: a stored `''`, as for the Pixel ID, is falsy and would
    // otherwise be tested as a switch that is off.
    if (typeof value === 'string') expect(control).toHaveDisplayValue(value);
    else if (value) expect(control).toBeChecked();
    else expect(control).not.toBeChecked();
  });

test.each(entries)(
  '$row: a refused switch returns, a refused text stays, and an accepted change is stored',
  async (entry) => {
    const { row, via, stored, value, sends } = entry;
    const { service, toasts } = await renderApp();
    // Worked out after `renderApp`, because the path holds the id of the account selected there.
    const operation = entry.operation ?? `PUT /rest/account/${selectedAccount()?.id}`;
    const open = async () => {
      await openRow(row);
      if (via) await fireEvent.press(await screen.findByText(via));
    };
    // An entry with `via` opened two screens, so it takes two steps back.
    const close = async () => {
      await goBack();
      if (via) await goBack();
    };
    await navigate(HomeTabRoutes.Settings, undefined);
    await open();
    await expectShown(entry, stored);

    // Holds for one request: the second attempt below gets status 200.
    service.controls.refuse({ operation, status: 400 });
    await enter(entry);
    if (typeof stored === 'boolean') {
      await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
      await expectShown(entry, stored);
    } else {
      // The typed text was on display before the answer came, so only the invalid mark shows that
      // the refusal has arrived.
      await waitFor(async () => expect(await findControl(entry)).toHaveProp('aria-invalid', true));
      await expectShown(entry, value);
    }

    await enter(entry);
    // An array has to match in length too, so this also proves that exactly two requests were
    // sent. The body of the refused one is left open.
    await waitFor(() => expect(service.controls.sent({ operation })).toMatchObject([{}, { body: sends, status: 200 }]));
    await close();
    await open();
    await expectShown(entry, value);
  },
);

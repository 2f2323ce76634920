/*
 * Tests the form link's settings through the rendered editor, and their rules on their own. The
 * editor tests open a link on the form tab, act on controls found by label, and compare the stored
 * link, the requests sent or the toasts. Saving is asynchronous, so those results are awaited. The
 * table at the end calls the schema without rendering anything.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LinkConfig } from '@/modules/links/shared/constants';
import { musician, openEditor } from '@test/renderEditor';
import { enter, press } from '@test/userActions';
import { validateFormSchema } from '../parts/validateFormSchema';
import { formLinkSchema } from './formLinkSchema';
import { DEFAULT_FIELDS, getValuesFromContext, type FormLinkValues } from './formLinkValues';

const tab = LinkConfig.form;
const operation = 'setFormLinkContext';

const shown = (field: string) => screen.getByLabelText(field);
/**
 * Anchored at the start only, so anything the label has after the field's name doesn't matter.
 */
const required = (field: string) => screen.getByLabelText(new RegExp(`^Required: ${field}`));
const setTerms = (isOn: boolean) => fireEvent(screen.getByLabelText('Custom T & Cs'), 'valueChange', isOn);

test('a new form saves nothing without a recipient, and then everything with its defaults', async () => {
  const { service, stored } = await openEditor({ user: musician, title: 'Play at my place', tab });
  // A function, so that each retry of waitFor reads the requests sent up to then.
  const sent = () => service.controls.sent({ operation }).map(({ body }) => body);
  await fireEvent(shown('Mobile'), 'valueChange', false);
  expect(screen.getByText('Please enter a valid email address')).toBeOnTheScreen();
  expect(required('Mobile')).toBeDisabled();
  // The blank at the end is deliberate: trimmedText drops it, and the context expected below has
  // the address without it.
  await enter('Email address*', 'theo@example.com ');
  const context = {
    formType: 'CONTACT',
    submissionMethod: 'SEND_EMAIL',
    emailRecipient: 'theo@example.com',
    linkDescription: '',
    confirmationMessage: '',
    termsConditions: false,
    termsConditionsLabel: '',
    termsConditionsUrl: '',
    fields: DEFAULT_FIELDS.map((field) => (field.name === 'mobile' ? { ...field, enabled: false } : field)),
  };
  // Exactly one request is expected. The switch turned off earlier wasn't sent by itself, but
  // travels with the first save that passes validation.
  await waitFor(() => expect(sent()).toEqual([{ id: stored.id, context }]));
});

test('an unfinished form isn’t warned about when its link is deleted', async () => {
  const { toasts } = await openEditor({ user: musician, title: 'Play at my place', tab });
  // Leaves a change that can't be saved, as the recipient is still empty.
  await fireEvent(shown('Mobile'), 'valueChange', false);
  await press('More');
  await press('Delete', 'menuitem');
  await press('Yes, permanently delete');
  // The array must match in length too, so a warning beside this toast would fail the test.
  await waitFor(() => expect(toasts).toMatchObject([{ title: 'Link deleted.' }]));
});

test('the last field stays on, but can be made optional; one without a label is named after its kind', async () => {
  // The nulls stand for what a stored field may hold. They reach the form as '' and false, so the
  // second row takes its text from its name, 'country'.
  const fields = [
    { name: 'name', type: 'TEXT', label: 'Name', enabled: true, required: true },
    { name: 'country', type: 'COUNTRY', label: null, enabled: false, required: null },
  ];
  const { stored } = await openEditor({
    title: 'Ask me anything',
    tab,
    seed: ({ context }) => Object.assign(context ?? {}, { fields }),
  });
  expect(shown('Name')).toBeDisabled();
  await fireEvent.press(required('Name'));
  // Country has to go on first: until then Name is the only enabled field and its switch is
  // disabled.
  await fireEvent(shown('Country'), 'valueChange', true);
  await fireEvent(shown('Name'), 'valueChange', false);
  await waitFor(() =>
    expect(stored.context?.fields).toMatchObject([{ enabled: false, required: false }, { enabled: true }]),
  );
});

test('terms are saved once complete, and an invalid URL behind the closed switch blocks nothing', async () => {
  const { service, stored, toasts } = await openEditor({ title: 'Ask me anything', tab });
  const terms = { termsConditionsLabel: 'My terms', termsConditionsUrl: 'https://example.com/terms' };
  await setTerms(true);
  await enter('Link label*', terms.termsConditionsLabel);
  // With the label filled in and the URL still empty, the error is on screen and no request has
  // gone out.
  expect([screen.queryByText('URL is required'), service.controls.sent({ operation })]).toEqual([
    expect.anything(),
    [],
  ]);
  await enter('URL*', terms.termsConditionsUrl);
  await waitFor(() => expect(stored.context).toMatchObject({ ...terms, termsConditions: true }));

  // 'terms' is no web URL. Once the switch is off the schema ignores it, and the save sends the
  // stored URL in its place, so the description gets through.
  await enter('URL*', 'terms');
  await setTerms(false);
  await enter('Description (optional)', 'Hello');
  await waitFor(() =>
    expect(stored.context).toMatchObject({ ...terms, termsConditions: false, linkDescription: 'Hello' }),
  );
  await setTerms(true);
  // Opening the terms again shows the URL that was saved, and not the 'terms' typed before.
  await waitFor(() => expect(screen.getByLabelText('URL*')).toHaveDisplayValue(terms.termsConditionsUrl));
  expect(toasts).toEqual([]);
});

test('a recipient still under edit is saved although the terms are switched on and left empty', async () => {
  const { stored } = await openEditor({ title: 'Ask me anything', tab });
  // Changes the text without ending the edit, so the switch is used while the address is still
  // being typed.
  await fireEvent.changeText(screen.getByLabelText('Email address*'), 'new@example.com');
  await setTerms(true);
  // Terms switched on without a label and URL fail validation, so the stored link gets the new
  // recipient with the terms still off.
  await waitFor(() =>
    expect(stored.context).toMatchObject({ emailRecipient: 'new@example.com', termsConditions: false }),
  );
  expect(screen.getByText('URL is required')).toBeOnTheScreen();
});

const withUrl = (termsConditionsUrl: string) => ({ termsConditions: true, termsConditionsUrl });

test.each<[Partial<FormLinkValues>, isValid: boolean]>([
  [{ emailRecipient: "o'brien+form@mail.example.co.uk" }, true],
  [{ emailRecipient: 'maya@example' }, false],
  [{ emailRecipient: 'a@example.com,b@example.com' }, false],
  [{ emailRecipient: '', submissionMethod: 'OTHER' }, true],
  [withUrl('http://example.com/terms?lang=pt'), true],
  [withUrl('example.com'), false],
  [withUrl('https://terms'), false],
  [withUrl('ftp://example.com'), false],
  [withUrl('https://example.com/my terms'), false],
])('%j is valid: %s', async (values, isValid) => {
  // A base that passes every rule. The label is there for the rows that switch the terms on, which
  // would otherwise fail for lack of one.
  const valid = {
    ...getValuesFromContext(undefined),
    emailRecipient: 'maya@example.com',
    termsConditionsLabel: 'Terms',
  };
  // An invalid row must report one path exactly; a second would mean that a rule other than the
  // intended one failed too.
  expect(Object.keys(validateFormSchema(formLinkSchema)({ ...valid, ...values }))).toHaveLength(isValid ? 0 : 1);
});

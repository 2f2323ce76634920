/*
 * Checks which message a link selects, which state its schedule yields, and how a message without
 * its own text is rendered and dismissed. The first two are tables whose rows override only the
 * fields that their case is about, on top of a complete link or a New York schedule.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { MessageCode, MessageLevel, LinkType } from '../constants';
import type { LinkMember } from '../Link';
import { LinkMessageComponent } from './LinkMessageComponent';
import { MessageHelpers, type LinkMessage } from './linkMessages';
import { getLinkState, type LinkSchedule } from './linkState';

const serviceMessage = (code: MessageCode, level: MessageLevel) => ({
  __typename: 'LinkMessage' as const,
  code,
  level,
  path: [],
});
/**
 * Complete by default, so it yields no message. The spread comes last to let a case replace any
 * field.
 */
const link = (fields: Partial<LinkMember>) => ({
  type: LinkType.Classic,
  title: 'Shop',
  url: 'https://example.com',
  context: null,
  messages: [],
  ...fields,
});

/**
 * Sets no title, so the default one stays and the recipient alone decides the result.
 */
const form = (emailRecipient: string) => ({
  type: LinkType.Form,
  context: { __typename: 'FormLinkContext', emailRecipient },
});
/**
 * Has the same level as the app's own warnings, so the case that uses it tests the order of the
 * messages and not their severity.
 */
const serviceWarning = serviceMessage(MessageCode.MissingIntegration, MessageLevel.Warning);

// In the case with an error and a hint, the hint stands first, so simply taking the first message
// would fail.
test.each<[string, object, LinkMessage['code'] | undefined]>([
  ['a complete link', {}, undefined],
  ['neither URL nor title', { url: '', title: '' }, 'INCOMPLETE_URL_LINK'],
  ['a URL without a title', { title: null }, 'CLASSIC_INCOMPLETE_TITLE'],
  ['a whitespace title', { title: ' ' }, undefined],
  ['a video to be chosen', { type: LinkType.VideoGeneric }, 'INCOMPLETE_VIDEO_LINK'],
  ['a form without a recipient', form(''), 'INCOMPLETE_FORM_LINK'],
  ['a form with a recipient', form('maya@example.com'), undefined],
  ['the service’s warning wins over the app’s own', { url: '', messages: [serviceWarning] }, 'MISSING_INTEGRATION'],
  [
    'a schedule, which is shown separately',
    { messages: [serviceMessage(MessageCode.ScheduledLinkPending, MessageLevel.Info)] },
    undefined,
  ],
  [
    'an error wins over an earlier hint',
    {
      messages: [
        serviceMessage(MessageCode.CommerceLinkAppCue, MessageLevel.Info),
        serviceMessage(MessageCode.UnsafeUrl, MessageLevel.Error),
      ],
    },
    'UNSAFE_URL',
  ],
])('%s', (_case, fields, code) => {
  expect(MessageHelpers.selectMessage(link(fields))?.code).toBe(code);
});

/**
 * Passed to `getLinkState` as the current time, so the results don't depend on the day of the run.
 */
const now = Date.parse('2027-03-10T12:00:00Z');
const [yesterday, tomorrow] = ['2027-03-09T12:00:00Z', '2027-03-11T09:00:00Z'];
/**
 * Fixed zones keep the expected texts independent of the device's zone. 09:00 UTC on 11 March is
 * 04:00 in New York, at five hours behind.
 */
const newYork = { scheduleStartTimezone: 'America/New_York', scheduleEndTimezone: 'America/New_York' };

// The offset must be that of the shown date, not of `now`: on 15 March 12:00 UTC is 08:00 at
// GMT-04:00, though `now` still falls under GMT-05:00. A date that can't be parsed counts as
// neither ahead nor past, so it shows nothing.
test.each<[string, LinkSchedule | null, string | undefined]>([
  ['no schedule', {}, undefined],
  [
    'a start ahead',
    { scheduleStart: tomorrow, scheduleEnd: '2027-04-01T00:00:00Z' },
    'Scheduled 11 Mar 2027, 04:00 AM (GMT-05:00)',
  ],
  // The clocks go forward on 14 March.
  [
    'a start after a change of the clocks',
    { scheduleStart: '2027-03-15T12:00:00Z' },
    'Scheduled 15 Mar 2027, 08:00 AM (GMT-04:00)',
  ],
  ['under way', { scheduleStart: yesterday, scheduleEnd: tomorrow }, 'Expires 11 Mar 2027, 04:00 AM (GMT-05:00)'],
  ['an end without a start', { scheduleEnd: tomorrow }, 'Expires 11 Mar 2027, 04:00 AM (GMT-05:00)'],
  ['an unparsable start', { scheduleStart: 'soon' }, undefined],
  ['an unparsable end', { scheduleStart: yesterday, scheduleEnd: 'later' }, undefined],
  ['over', { scheduleStart: yesterday, scheduleEnd: yesterday }, undefined],
  [
    'a redirect that is over, before a schedule',
    { forwardingEnd: 'Tue Mar 09 2027 12:00:00 GMT+0000', scheduleStart: tomorrow },
    'redirectExpired',
  ],
  ['a redirect under way', { forwardingEnd: 'Thu Mar 11 2027 12:00:00 GMT+0000' }, undefined],
])('the state of a link: %s', (_case, schedule, expected) => {
  const state = getLinkState({ ...newYork, ...schedule }, now);
  // Joins kind and date into one string for the comparison. `redirectExpired` has no date, so the
  // `false` in its place is filtered out; a missing state stays undefined.
  expect(state && [state.kind, 'date' in state && state.date].filter(Boolean).join(' ')).toBe(expected);
});

test('a code without its own text shows the generic one, and a hint can be dismissed', async () => {
  // This code is the one that `isDismissable` accepts, and it has no specific texts, so a single
  // render covers both behaviours.
  const hint: LinkMessage = { code: MessageCode.CommerceLinkAppCue, level: MessageLevel.Info };
  await render(<LinkMessageComponent linkId={1} message={hint} />);
  expect(screen.getByText(/run in to an issue/)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText(/run in to an issue/)).toBeNull();
});

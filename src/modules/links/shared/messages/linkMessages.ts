import type { TextKey } from '@/i18n/TextKey';
import { LinkType, MessageCode, MessageLevel } from '../constants';
import type { LinkMember } from '../Link';

/** What the app notices itself, beside what the service says. */
export const OwnMessageCode = {
  ClassicIncompleteTitle: 'CLASSIC_INCOMPLETE_TITLE',
  IncompleteFormLink: 'INCOMPLETE_FORM_LINK',
} as const;
type OwnMessageCode = (typeof OwnMessageCode)[keyof typeof OwnMessageCode];

export type LinkMessage = {
  code: MessageCode | OwnMessageCode;
  level: MessageLevel;
  path?: readonly string[] | null;
};

type Judged = Pick<LinkMember, 'type' | 'title' | 'url' | 'context' | 'messages'>;

const warning = (code: LinkMessage['code']): LinkMessage => ({ code, level: MessageLevel.Warning, path: [] });

const customMessageFunctions: Partial<Record<LinkType, (link: Judged) => LinkMessage | undefined>> = {
  [LinkType.VideoGeneric]: () => warning(MessageCode.IncompleteVideoLink),

  [LinkType.Classic]({ url, title }) {
    if (!url) return warning(MessageCode.IncompleteUrlLink);
    return title ? undefined : warning(OwnMessageCode.ClassicIncompleteTitle);
  },

  [LinkType.Form]({ title, context }) {
    const hasRecipient = context?.__typename === 'FormLinkContext' && Boolean(context.emailRecipient);
    return title && hasRecipient ? undefined : warning(OwnMessageCode.IncompleteFormLink);
  },
};

/** A schedule has a line of its own. */
const stateMessages: readonly LinkMessage['code'][] = [
  MessageCode.ScheduledLinkPending,
  MessageCode.ScheduledLinkExpired,
];

const levelsByPriority = [MessageLevel.Error, MessageLevel.Warning, MessageLevel.Info];

/** Which of its messages a link shows: the first of the gravest, the service's before the app's own. */
export const MessageHelpers = {
  stateMessages,
  customMessageFunctions,

  addAnyCustomMessagesFor: (link: Judged) => (messages: readonly LinkMessage[]) => {
    const own = link.type && customMessageFunctions[link.type]?.(link);
    return own ? [...messages, own] : messages;
  },

  filterStateMessages: (messages: readonly LinkMessage[]) =>
    messages.filter(({ code }) => !stateMessages.includes(code)),

  filterToHighestPriorityMessage: (messages: readonly LinkMessage[]): LinkMessage | undefined =>
    levelsByPriority.map((level) => messages.find((message) => message.level === level)).find(Boolean),

  selectMessage(link: Judged): LinkMessage | undefined {
    const all = MessageHelpers.addAnyCustomMessagesFor(link)(link.messages ?? []);
    return MessageHelpers.filterToHighestPriorityMessage(MessageHelpers.filterStateMessages(all));
  },
};

type Wording = { heading: TextKey; body: TextKey };

const wordingOf = <Code extends string>(code: Code) =>
  ({ heading: `LinkEditor:messages.${code}.heading`, body: `LinkEditor:messages.${code}.body` }) as const;

/** Messages that say what is missing. They keep the level that they came with. */
const incomplete: Partial<Record<LinkMessage['code'], Wording>> = {
  [MessageCode.IncompletePayLink]: wordingOf('INCOMPLETE_PAY_LINK'),
  [MessageCode.IncompleteProductLink]: wordingOf('INCOMPLETE_PRODUCT_LINK'),
  [MessageCode.IncompleteMusicLink]: wordingOf('INCOMPLETE_MUSIC_LINK'),
  [MessageCode.IncompleteVideoLink]: wordingOf('INCOMPLETE_VIDEO_LINK'),
  [MessageCode.IncompleteUrlLink]: wordingOf('INCOMPLETE_URL_LINK'),
  [MessageCode.IncompleteSnapchatLink]: wordingOf('INCOMPLETE_SNAPCHAT_LINK'),
  [MessageCode.IncompleteCommerceProductLink]: wordingOf('INCOMPLETE_COMMERCE_PRODUCT_LINK'),
  [OwnMessageCode.ClassicIncompleteTitle]: wordingOf('CLASSIC_INCOMPLETE_TITLE'),
  [OwnMessageCode.IncompleteFormLink]: wordingOf('INCOMPLETE_FORM_LINK'),
};

export const customLevelForMessageCode = (code: LinkMessage['code']): MessageLevel | undefined =>
  incomplete[code] ? undefined : MessageLevel.Error;

/** Most codes mean nothing to a creator, who only has to know that something is wrong. */
export function wordingOfMessage(code: LinkMessage['code']): Wording {
  const ownWords = code === MessageCode.UnsafeUrl ? wordingOf(code) : incomplete[code];
  return ownWords ?? wordingOf('GENERIC_ERROR_MESSAGE');
}

export const isDismissable = (code: LinkMessage['code']): boolean => code === MessageCode.CommerceLinkAppCue;

const problems: readonly LinkMessage['code'][] = [
  MessageCode.AuthorizationRevoked,
  MessageCode.ConnectedServiceEmailNotConfirmed,
  MessageCode.IncompleteExtensionLink,
  MessageCode.IntegrationIncomplete,
  MessageCode.InvalidApplication,
  MessageCode.InvalidExtensionLink,
  MessageCode.LocationDeactivated,
  MessageCode.MissingCapabilityCardPayments,
  MessageCode.MissingCapabilityChargesEnabled,
  MessageCode.MissingCapabilityTransfers,
  MessageCode.MissingIntegration,
  MessageCode.MissingPrimaryCurrency,
  MessageCode.PaymentsNotEnabled,
  MessageCode.ProductLinkAppCue,
  MessageCode.ReauthorizationRequired,
  MessageCode.ServiceUnavailable,
  MessageCode.TokenRefreshFailed,
  MessageCode.UnsafeUrl,
];

/** Whether a message is about something broken, and not about something still to do. */
export const isProblem = (code: LinkMessage['code']): boolean => problems.includes(code);

/*
 * Picks the single message that a link shows and answers questions about a message code: its
 * texts, its level, whether it can be dismissed and whether it is a problem. `selectMessage` runs
 * a link's messages through three steps: the app's own finding is appended, schedule codes are
 * dropped, and the first message of the highest level remains. The functions further down take
 * only a code, so they work alike for the service's messages and the app's own. Nothing here keeps
 * state; the tables are constants.
 */
import type { TextKey } from '@/i18n/TextKey';
import { LinkType, MessageCode, MessageLevel } from '../constants';
import type { LinkMember } from '../Link';

/** Codes of messages that the app generates itself, in addition to the service's. */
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

type CheckedLink = Pick<LinkMember, 'type' | 'title' | 'url' | 'context' | 'messages'>;

/**
 * The app's own messages are all warnings, so an error from the service outranks them, while a
 * mere info from the service does not.
 */
const warning = (code: LinkMessage['code']): LinkMessage => ({ code, level: MessageLevel.Warning, path: [] });

/**
 * A type without an entry here gets no message from the app. `VideoGeneric` warns whatever its
 * fields hold.
 */
const customMessageFunctions: Partial<Record<LinkType, (link: CheckedLink) => LinkMessage | undefined>> = {
  [LinkType.VideoGeneric]: () => warning(MessageCode.IncompleteVideoLink),

  // The URL comes first, so a link that lacks both reports only the URL. Null and '' count as
  // missing, but a title of one space passes.
  [LinkType.Classic]({ url, title }) {
    if (!url) return warning(MessageCode.IncompleteUrlLink);
    return title ? undefined : warning(OwnMessageCode.ClassicIncompleteTitle);
  },

  // One code covers a missing title and a missing recipient. The `__typename` check must come
  // before `emailRecipient` is read, as other kinds of context needn't have that field; a null
  // context counts as no recipient.
  [LinkType.Form]({ title, context }) {
    const hasRecipient = context?.__typename === 'FormLinkContext' && Boolean(context.emailRecipient);
    return title && hasRecipient ? undefined : warning(OwnMessageCode.IncompleteFormLink);
  },
};

/** `StateMessage` shows schedules, so these are filtered out. */
const stateMessages: readonly LinkMessage['code'][] = [
  MessageCode.ScheduledLinkPending,
  MessageCode.ScheduledLinkExpired,
];

/**
 * The order is the ranking. A message whose level is not listed here can't be selected.
 */
const levelsByPriority = [MessageLevel.Error, MessageLevel.Warning, MessageLevel.Info];

/** Selects the one message that a link shows: the most severe, and the service's before the app's own. */
export const MessageHelpers = {
  stateMessages,
  customMessageFunctions,

  // The own message must go last: among messages of equal level the first one wins, which gives
  // the service precedence.
  addAnyCustomMessagesFor: (link: CheckedLink) => (messages: readonly LinkMessage[]) => {
    const own = link.type && customMessageFunctions[link.type]?.(link);
    return own ? [...messages, own] : messages;
  },

  filterStateMessages: (messages: readonly LinkMessage[]) =>
    messages.filter(({ code }) => !stateMessages.includes(code)),

  // Finds the first message of each level, then takes the first hit. With [Info A, Error B] the
  // lookup yields [B, undefined, A], so B is chosen; an empty list gives undefined.
  filterToHighestPriorityMessage: (messages: readonly LinkMessage[]): LinkMessage | undefined =>
    levelsByPriority.map((level) => messages.find((message) => message.level === level)).find(Boolean),

  // Schedule codes have to go before the ranking. Otherwise a pending schedule at Info level could
  // win over a later Info message and hide it.
  selectMessage(link: CheckedLink): LinkMessage | undefined {
    const all = MessageHelpers.addAnyCustomMessagesFor(link)(link.messages ?? []);
    return MessageHelpers.filterToHighestPriorityMessage(MessageHelpers.filterStateMessages(all));
  },
};

type MessageTexts = { heading: TextKey; body: TextKey };

/**
 * The type parameter keeps the code as a literal, so the compiler can check each built key against
 * `TextKey`.
 */
const textsFor = <Code extends string>(code: Code) =>
  ({ heading: `LinkEditor:messages.${code}.heading`, body: `LinkEditor:messages.${code}.body` }) as const;

/** Messages about missing input. These keep their own level; all others are shown as errors. */
const incomplete: Partial<Record<LinkMessage['code'], MessageTexts>> = {
  [MessageCode.IncompletePayLink]: textsFor('INCOMPLETE_PAY_LINK'),
  [MessageCode.IncompleteProductLink]: textsFor('INCOMPLETE_PRODUCT_LINK'),
  [MessageCode.IncompleteMusicLink]: textsFor('INCOMPLETE_MUSIC_LINK'),
  [MessageCode.IncompleteVideoLink]: textsFor('INCOMPLETE_VIDEO_LINK'),
  [MessageCode.IncompleteUrlLink]: textsFor('INCOMPLETE_URL_LINK'),
  [MessageCode.IncompleteSnapchatLink]: textsFor('INCOMPLETE_SNAPCHAT_LINK'),
  [MessageCode.IncompleteCommerceProductLink]: textsFor('INCOMPLETE_COMMERCE_PRODUCT_LINK'),
  [OwnMessageCode.ClassicIncompleteTitle]: textsFor('CLASSIC_INCOMPLETE_TITLE'),
  [OwnMessageCode.IncompleteFormLink]: textsFor('INCOMPLETE_FORM_LINK'),
};

export const customLevelForMessageCode = (code: LinkMessage['code']): MessageLevel | undefined =>
  incomplete[code] ? undefined : MessageLevel.Error;

/** Most codes would mean nothing to a creator, so they get a generic error text. */
export function getMessageTexts(code: LinkMessage['code']): MessageTexts {
  // `UnsafeUrl` has texts of its own but is kept out of `incomplete`, because an entry there would
  // also stop `customLevelForMessageCode` from raising it to an error.
  const specificTexts = code === MessageCode.UnsafeUrl ? textsFor(code) : incomplete[code];
  return specificTexts ?? textsFor('GENERIC_ERROR_MESSAGE');
}

export const isDismissable = (code: LinkMessage['code']): boolean => code === MessageCode.CommerceLinkAppCue;

/**
 * No code is both here and in `incomplete`. `IncompleteExtensionLink` counts as a problem despite
 * its name, and so gets the generic text and the error level.
 */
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

/** Whether a message reports something broken, as opposed to unfinished. */
export const isProblem = (code: LinkMessage['code']): boolean => problems.includes(code);

/*
 * Holds the constraints on creators' input that the GraphQL types can't express, as valibot
 * schemas. `changes.ts` picks one by link type or settings kind and passes it to `validate`, which
 * either returns quietly or throws one refusal with a message per field. The parsed output is
 * discarded, so a schema can refuse a value but not convert it.
 */
import * as v from 'valibot';
import { invalid } from '../../base/refusal.ts';

const email = v.pipe(v.string(), v.rfcEmail('No e-mail address'));
const date = v.pipe(
  v.string(),
  v.check((text) => !Number.isNaN(Date.parse(text)), 'No date'),
);
const timeZone = v.pipe(v.string(), v.check(isTimeZone, 'No time zone'));
const webUrl = v.pipe(v.string(), v.regex(/^https?:\/\/\S+$/, 'No web address'));
/**
 * Lets an empty string through, as a way to unset the field.
 */
const orEmpty = <Schema extends v.GenericSchema<string>>(schema: Schema) => v.union([v.literal(''), schema]);

/**
 * In hundredths: the maximum of 999,900 corresponds to the 9,999 in the message.
 */
const amount = v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(999_900, 'At most 9,999'));
const option = v.object({
  title: v.pipe(v.string(), v.minLength(1), v.maxLength(140, 'At most 140 characters')),
  amount,
});

/** The payment options that a visitor chooses from. */
const choices = <Choice>(choice: v.GenericSchema<Choice>, amountOf: (choice: Choice) => number) =>
  v.pipe(
    v.array(choice),
    v.minLength(1, 'At least one amount'),
    v.maxLength(5, 'At most five amounts'),
    v.check((all) => new Set(all.map(amountOf)).size === all.length, 'Each amount once'),
  );

/** Constraints beyond the GraphQL types. All fields are optional and nullable; unlisted fields aren't checked. */
const limits = (fields: v.ObjectEntries) => v.partial(v.looseObject(nullable(fields)));
/**
 * Wraps each schema to accept null; `v.partial` then makes the keys optional.
 */
const nullable = (fields: v.ObjectEntries) =>
  Object.fromEntries(Object.entries(fields).map(([name, schema]) => [name, v.nullable(schema)]));

/** The tax rate is validated only while tax is switched on. */
const isChargeable = ({ requireTax, taxRate }: Record<string, unknown>) =>
  !requireTax || (Number(taxRate) > 0 && Number(taxRate) <= 100);

type Limits = Partial<Record<string, v.GenericSchema>>;

/** Constraints on the link's own fields, by link type. */
export const FIELDS: Limits = {
  HEADER: limits({ title: v.pipe(v.string(), v.maxLength(35, 'At most 35 characters')) }),
};

export const MODIFIERS = limits({
  forwardingEnd: orEmpty(date),
  forwardingTimezone: orEmpty(timeZone),
  scheduleStart: orEmpty(date),
  scheduleStartTimezone: timeZone,
  scheduleEnd: orEmpty(date),
  scheduleEndTimezone: timeZone,
  thumbnailUrl: webUrl,
});

/**
 * The inner `limits` keep a lock's other fields, such as `message`, free of checks.
 */
export const GATE = limits({
  age: limits({ minAge: v.pipe(v.number(), v.minValue(12), v.maxValue(99, 'From 12 to 99')) }),
  passcode: limits({ code: v.pipe(v.string(), v.regex(/^\d{4}$/, 'Four digits')) }),
});

/** By the kind in the mutation's name: "RssFeed" for setRssFeedLinkContext. */
export const CONTEXTS: Limits = {
  RssFeed: limits({ itemCount: v.picklist([3, 6, 9]) }),
  CommercePay: limits({ presetAmounts: choices(amount, Number) }),
  Request: v.pipe(
    limits({ options: choices(option, (choice) => choice.amount) }),
    v.check(isChargeable, 'A tax above 0 and up to 100 per cent'),
  ),
  Form: limits({ emailRecipient: orEmpty(email), termsConditionsUrl: orEmpty(webUrl) }),
  Extension: limits({ data: v.pipe(v.string(), v.parseJson(), v.record(v.string(), v.unknown())) }),
};

/**
 * Without a schema any input passes, which is how types and kinds with no entry are handled.
 */
export function validate(schema: v.GenericSchema | undefined, input: object): void {
  const issues = schema ? (v.safeParse(schema, input).issues ?? []) : [];
  // Keys are paths such as `passcode.code`. An issue with the object as a whole, like the tax
  // check, has no path and is filed under `input`. If a path has several issues, the last message
  // remains.
  if (issues.length > 0)
    throw invalid(Object.fromEntries(issues.map((issue) => [v.getDotPath(issue) ?? 'input', issue.message])));
}

function isTimeZone(name: string): boolean {
  try {
    // The constructor throws a `RangeError` for an unknown time zone, which the `catch` turns into
    // false.
    return new Intl.DateTimeFormat('en', { timeZone: name }).format(0) !== '';
  } catch {
    return false;
  }
}

import type { GateRuleInput } from '@/api/generated/types';
import { GateType } from '@/modules/links/shared/constants';
import type { Link } from '@/modules/links/shared/Link';

export type Gate = NonNullable<NonNullable<Link['rules']>['gate']>;

/** The locks that the app can set, in display order. Others in `activeOrder` are left in place. */
export const lockTypes = [GateType.passcode, GateType.age, GateType.sensitiveContent] as const;
export type LockType = (typeof lockTypes)[number];

export type GateChange = {
  gateType: LockType;
  isChecked: boolean;
  /** A complete code, or an age. */
  value?: { code: string } | { minAge: number };
  message?: string;
};

/** `isFirstRule`: the lock gets its first code or age. */
export type GateWrite = { gate: GateRuleInput; isFirstRule: boolean };

export const isInForce = (gate: Gate | null | undefined, type: LockType): boolean =>
  gate?.activeOrder?.includes(type) ?? false;

/** The whole gate to save after a change, since the service replaces it. Undefined if there is nothing to save. */
export function composeGate(stored: Gate | null | undefined, change: GateChange): GateWrite | undefined {
  const { gateType, isChecked, value, message } = change;
  const { activeOrder: order, sensitiveContent, ...rules } = toGateInput(stored);
  const wasInForce = order.includes(gateType);
  const keptSensitiveContent = order.includes(GateType.sensitiveContent) ? { sensitiveContent } : undefined;

  if (!isChecked) {
    if (!wasInForce) return undefined;
    const activeOrder = order.filter((type) => type !== gateType);
    const remaining = { activeOrder, ...rules, ...keptSensitiveContent, [gateType]: undefined };
    return { gate: activeOrder.length > 0 ? remaining : {}, isFirstRule: false };
  }

  const activeOrder = wasInForce ? order : [...order, gateType];
  if (gateType === GateType.sensitiveContent) {
    return sensitiveContent && !wasInForce ? { gate: { activeOrder, ...rules }, isFirstRule: false } : undefined;
  }

  const storedRule = rules[gateType];
  if (!storedRule && !value) return undefined;
  const rule = { ...storedRule, ...value, message: message ?? storedRule?.message ?? null };
  return {
    gate: { activeOrder, ...rules, ...(storedRule ? keptSensitiveContent : { sensitiveContent }), [gateType]: rule },
    isFirstRule: !storedRule,
  };
}

/** The whole gate after a change, even if that is what is stored already. */
export const gateAfter = (stored: Gate | null | undefined, change: GateChange): GateRuleInput =>
  composeGate(stored, change)?.gate ?? toGateInput(stored);

/** The writable fields, without their type names. */
function toGateInput(gate: Gate | null | undefined) {
  const { activeOrder, passcode, age, sensitiveContent: sensitive } = gate ?? {};
  return {
    activeOrder: [...(activeOrder ?? [])],
    passcode: passcode ? { code: passcode.code, message: passcode.message } : undefined,
    age: age ? { minAge: age.minAge, message: age.message } : undefined,
    sensitiveContent: sensitive
      ? { enforced: sensitive.enforced, suggested: sensitive.suggested, optedOut: sensitive.optedOut }
      : undefined,
  };
}

/** The gate as the service will return it. Its moderation fields can't be changed by the input. */
export function applyGateInput(stored: Gate | null | undefined, { activeOrder, passcode, age }: GateRuleInput): Gate {
  return {
    __typename: 'GateRule',
    sensitiveContent: null,
    unlocked: null,
    wall: null,
    ...stored,
    activeOrder: activeOrder ?? [],
    passcode: passcode
      ? { __typename: 'PasscodeGateRule', code: passcode.code ?? null, message: passcode.message ?? null }
      : null,
    age: age ? { __typename: 'AgeGateRule', minAge: age.minAge ?? null, message: age.message ?? null } : null,
  };
}

/** Whether the stored gate has the change already. */
export const hasGateChange = (stored: Gate | null | undefined, change: GateChange): boolean =>
  JSON.stringify(toGateInput(stored)) ===
  JSON.stringify(toGateInput(applyGateInput(stored, gateAfter(stored, change))));

/*
 * Checks which gate composeGate wants saved for a stored gate and a change. The stored gates are
 * made from plain inputs by applyGateInput, so the same constants can describe the state before
 * and the result expected after.
 */
import type { GateRuleInput } from '@/api/generated/types';
import { applyGateInput, composeGate, type Gate, type GateChange } from './gateRules';

const passcode = { code: '2846', message: 'Ask me' };
const age = { minAge: 18, message: null };
const sensitiveContent = { enforced: false, suggested: true, optedOut: false };

/**
 * applyGateInput takes no sensitive-content record from its input, so it is added here. The gates
 * built this way have the record even when their activeOrder doesn't name it.
 */
const stored = (input: GateRuleInput): Gate => ({
  ...applyGateInput(null, input),
  sensitiveContent: { __typename: 'SensitiveContentGateRule', ...sensitiveContent },
});

const code = { gateType: 'passcode', isChecked: true } as const;
const sensitive = { gateType: 'sensitiveContent', isChecked: true } as const;
const off = (gateType: GateChange['gateType']) => ({ gateType, isChecked: false });
const codeLock = { activeOrder: ['passcode'], passcode };
const twoLocks = { activeOrder: ['passcode', 'age'], passcode, age };
const sensitiveCodeLock = { activeOrder: ['passcode', 'sensitiveContent'], passcode };

// The columns are the name, the stored gate, the change and the gate to save, where undefined
// means that nothing is to be saved. toEqual ignores properties that are undefined, so a removed
// rule is simply absent from the expected gate.
test.each<[string, GateRuleInput, GateChange, GateRuleInput | undefined]>([
  ['a check without a rule', {}, code, undefined],
  ['an explanation without a rule', {}, { ...code, message: 'Soon' }, undefined],
  ['an uncheck of a lock that was never saved', {}, off('age'), undefined],
  ['a check of a stored rule that is not in force', { passcode }, code, codeLock],
  [
    'a new code',
    twoLocks,
    { ...code, value: { code: '0001' } },
    { ...twoLocks, passcode: { code: '0001', message: 'Ask me' } },
  ],
  [
    'an emptied explanation, with sensitive content on',
    sensitiveCodeLock,
    { ...code, message: '' },
    { ...sensitiveCodeLock, passcode: { code: '2846', message: '' }, sensitiveContent },
  ],
  ['an uncheck of one lock of two', twoLocks, off('passcode'), { activeOrder: ['age'], age }],
  ['an uncheck of the last lock', codeLock, off('passcode'), {}],
  [
    'an uncheck beside a lock without a row',
    { activeOrder: ['subscribed', 'age'], age },
    off('age'),
    { activeOrder: ['subscribed'] },
  ],
  [
    'an uncheck beside sensitive content',
    sensitiveCodeLock,
    off('passcode'),
    { activeOrder: ['sensitiveContent'], sensitiveContent },
  ],
  ['a check of sensitive content', codeLock, sensitive, sensitiveCodeLock],
  ['an uncheck of sensitive content', sensitiveCodeLock, off('sensitiveContent'), codeLock],
])('%s', (_, before, change, gate) => {
  // An empty gate is truthy and still expects a write, as when the last lock is unchecked; only
  // undefined stays undefined.
  expect(composeGate(stored(before), change)).toEqual(gate && { gate, isFirstRule: false });
});

test('a first rule goes last, and takes the sensitive-content record along', () => {
  // No age is stored, so the value supplies the rule and its message becomes null. The order grows
  // from ['passcode'] to ['passcode', 'age'].
  expect(composeGate(stored(codeLock), { gateType: 'age', isChecked: true, value: { minAge: 18 } })).toEqual({
    gate: { ...twoLocks, sensitiveContent },
    isFirstRule: true,
  });
});

test('sensitive content can’t be switched on without the service’s record', () => {
  expect(composeGate(null, sensitive)).toBeUndefined();
});

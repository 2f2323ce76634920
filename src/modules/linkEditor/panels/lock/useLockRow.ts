import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { showLostInput, useForm } from '@/modules/common';
import { readLink } from '@/modules/links/shared/cache/linkCache';
import { GateType } from '@/modules/links/shared/constants';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { useIsLinkDeleted } from '../../useIsLinkDeleted';
import { hasGateChange, isInForce, type Gate, type GateChange, type LockType } from './gateRules';
import type { ChangeGate } from './useChangeGate';

export type LockRowOptions = {
  gateType: LockType;
  gate: Gate | null | undefined;
  isCollapsed: boolean;
  changeGate: ChangeGate;
};

type Fields = { codes: string[]; minAge: number | null; message: string };

const emptyFields: Fields = { codes: ['', '', '', ''], minAge: null, message: '' };

export type LockRow = ReturnType<typeof useLockRow>;

/** The state of one lock's row. It outlives the row's body, which unmounts while the row is collapsed. */
export function useLockRow({ gateType, gate, isCollapsed, changeGate }: LockRowOptions) {
  // A lock can't be saved before it has a code or an age, so until then it is checked only here.
  const [isSettingUp, setIsSettingUp] = useState(false);
  // Unchecking deletes the rule. The inputs keep what it had, in case the user checks the row again.
  const [kept, setKept] = useState(emptyFields);
  const isChecked = isSettingUp || isInForce(gate, gateType);
  const hasRule = Boolean(gate?.[gateType]);
  const { t } = useTranslation();
  const { link } = useLinkEditorContext();
  const { cache } = useApolloClient();
  /** Up to date even once the row is gone, when its last save ends. */
  const latestGate = () => readLink(cache, link.id, { optimistic: true })?.rules?.gate;
  const missing =
    gateType === GateType.sensitiveContent ? undefined : t(`ConfigPanel:GATED_LINK.state.invalid.message.${gateType}`);

  const form = useForm<Fields>({
    saved: hasRule ? savedFields(gate, gateType) : kept,
    autosave: 'field',
    hasOwnQueue: true,
    // These only hold a field back. While the row is shown, its state box tells the user what is missing.
    validate: ({ codes }) => ({
      codes: isChecked && !codes.includes('') ? undefined : missing,
      message: isChecked && hasRule ? undefined : missing,
    }),
    isObsolete: useIsLinkDeleted(link.id),
    onInputLost(reason) {
      if (!isChecked) return;
      if (!isFilledIn()) showLostInput(reason);
      // A message that waited for its code may have been saved with it.
      else if (!hasGateChange(latestGate(), toGateChange(form.values))) showLostInput(undefined);
    },
    save: (_values, changes) => changeGate(toGateChange(changes)),
  });

  const isFilledIn = () => (gateType === GateType.age ? form.values.minAge !== null : !form.values.codes.includes(''));

  function toGateChange({ codes, minAge, message }: Partial<Fields>): GateChange {
    const value = gateType === GateType.age ? minAge && { minAge } : codes && { code: codes.join('') };
    return {
      gateType,
      isChecked: true,
      value: value || undefined,
      message: latestGate()?.[gateType] ? message : form.values.message || undefined,
    };
  }

  // On phones a focused input gets no blur event when it unmounts.
  const { submit } = form;
  useEffect(() => {
    if (isCollapsed && isChecked) void submit();
  }, [isCollapsed, isChecked, submit]);

  function toggle(checked: boolean) {
    // A row that is checked again still holds a complete lock, which is saved with it.
    const isRestored = checked && !hasRule && isFilledIn();
    setIsSettingUp(checked && !hasRule && !isRestored);
    if (!checked) setKept(form.values);
    void changeGate(isRestored ? toGateChange(form.values) : { gateType, isChecked: checked });
  }

  const isComplete = gateType === GateType.sensitiveContent || isFilledIn();
  return {
    form,
    isChecked,
    isActive: isInForce(gate, gateType) && hasRule && isComplete,
    /** A complete code is inactive while it is under edit, or if it couldn't be saved. */
    inactiveReason: isComplete ? form.message(gateType === GateType.age ? 'minAge' : 'codes') : missing,
    toggle,
  };
}

function savedFields(gate: Gate | null | undefined, gateType: LockType): Fields {
  return {
    codes: gate?.passcode?.code ? gate.passcode.code.split('') : emptyFields.codes,
    minAge: gate?.age?.minAge ?? null,
    message: (gateType === GateType.sensitiveContent ? undefined : gate?.[gateType]?.message) ?? '',
  };
}

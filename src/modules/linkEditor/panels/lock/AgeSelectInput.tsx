/*
 * Offers the ages from 12 to 99 in a picker and hands the chosen one to the caller as a number.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { ListPicker } from '@/modules/common';

type Props = { minAge: number | null; onChange: (minAge: number) => void };

const YOUNGEST = 12;
const OLDEST = 99;

/**
 * Both ends are included: 99 - 12 + 1 gives 88 options, from "12" to "99".
 */
const options = Array.from({ length: OLDEST - YOUNGEST + 1 }, (_, index) => {
  const age = String(YOUNGEST + index);
  return { value: age, label: age };
});

export function AgeSelectInput({ minAge, onChange }: Props) {
  const { t } = useTranslation();
  // The picker works with strings. A null age becomes an empty string, which matches no option,
  // and a choice that doesn't convert to a number falls back to 12.
  return (
    <ListPicker
      testID="Age Picker"
      options={options}
      defaultValue={String(minAge ?? '')}
      onChange={(age) => onChange(Number(age) || YOUNGEST)}
      title={t('ConfigPanel:GATED_LINK.lockInput.age.selectTitle')}
      placeholder={t('ConfigPanel:GATED_LINK.lockInput.age.placeholder')}
    />
  );
}

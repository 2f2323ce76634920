/*
 * Keeps the picked colour in local state, so that moving about in the picker writes nothing. The
 * button closes the stage and saves the last colour.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, ColorPicker, Haptics } from '@/modules/common';
import { closeSubStage, type AppearanceSubStage } from '../AppearanceEditorStore';
import { SubStage } from '../stage/SubStage';
import { useColorSelector } from './useColorSelector';

type Props = Omit<Extract<AppearanceSubStage, { name: 'ColorSelector' }>, 'name'>;

/**
 * Doubles each digit of a short code: `#F0A` becomes `#FF00AA`. Codes of six digits don't match
 * and stay as they are.
 */
const withSixDigits = (color: string) => color.replace(/^#(\w)(\w)(\w)$/, '#$1$1$2$2$3$3');

/** Picks one of the page's colours, and saves it by a button. */
export function ColorSelectorStage({ colorKey, value, payloadOf }: Props) {
  const { t } = useTranslation();
  const { updateColor } = useColorSelector(colorKey);
  const [color, setColor] = useState(() => withSixDigits(value));

  function save() {
    Haptics.light();
    // The stage closes without waiting for the save, whose result isn't used here.
    closeSubStage();
    void updateColor(color, payloadOf?.(color));
  }

  return (
    <SubStage title={t('Profile:colorSelectorStage.selectColor')}>
      <ColorPicker value={color} onChange={setColor} />
      <Button fullWidth title={t('Profile:colorSelectorStage.save')} onPress={save} />
    </SubStage>
  );
}

/*
 * A full-width outlined button with a plus, whose text and disabled state come from the caller.
 * When disabled, the icon and the border change colour too.
 */
import { Button, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { text: string; disabled?: boolean; onPress: () => void };

export function PlusButton({ text, disabled = false, onPress }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Button
      testID="Add another option Button"
      type="outline"
      fullWidth
      title={text}
      Icon={disabled ? DisabledPlus : Plus}
      disabled={disabled}
      onPress={onPress}
      containerStyles={disabled && styles.disabled}
    />
  );
}

/**
 * Defined outside PlusButton, so each icon stays the same component between renders and React has
 * no reason to mount it again.
 */
const Plus = () => <Icon name="add" size={16} color={ThemedColors.iconLinkEditorDefault} />;
const DisabledPlus = () => <Icon name="add" size={16} color={ThemedColors.iconInactive} />;

const themedStyles = ThemedStyleSheet.create({ disabled: { borderColor: ThemedColors.buttonPrimaryDisabled } });

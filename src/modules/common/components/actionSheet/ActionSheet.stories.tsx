/*
 * Stories for the action sheet in its three forms: a menu opened through a hook, a prompt
 * controlled by a boolean, and a drop-down. Each starts closed behind a control, and a sheet's
 * callbacks receive a close function that they must call themselves.
 */
import { useState } from 'react';
import { Icon } from '../../icons/Icon';
import { Button } from '../Button';
import { ActionSheetButton } from './ActionSheetButton';
import { ActionSheetSelect } from './ActionSheetSelect';
import { PromptActionSheet } from './PromptActionSheet';
import { useActionSheet } from './useActionSheet';

export default { component: ActionSheetButton };

function Menu() {
  const { showActionSheet } = useActionSheet({
    headerText: 'Summer playlist',
    subHeaderText: 'Archived links keep their figures',
    showBackButton: true,
    disclaimerText: 'You can bring an archived link back at any time.',
    onCancel: (close) => close(),
    // The rows get `close` directly as their `onPress`, so they need no `closeActionSheet` prop.
    children: (close) => (
      <>
        <ActionSheetButton icon={<Icon name="edit" />} buttonText="Edit" onPress={close} />
        <ActionSheetButton icon={<Icon name="archive" />} buttonText="Archive" onPress={close} />
      </>
    ),
  });
  return <Button title="Open" onPress={showActionSheet} />;
}

function Prompt() {
  // Only `onClose` sets this back to false. If it stayed true, another press on Ask would change
  // nothing and the prompt could not reopen.
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <Button title="Ask" onPress={() => setIsVisible(true)} />
      <PromptActionSheet
        isVisible={isVisible}
        headerText="Leave without saving?"
        cancelText="Stay"
        confirmText="Leave"
        onCancel={(close) => close()}
        onConfirm={(close) => close()}
        onClose={() => setIsVisible(false)}
      />
    </>
  );
}

const stores = ['Berlin', 'Lisbon', 'Montréal', 'Osaka', 'Porto Alegre'].map((label) => ({
  label,
  subLabel: 'Open until 20:00',
  value: label,
}));

/**
 * `pressFirst` repeats the label of the control that opens the sheet, so the two have to change
 * together.
 */
export const RowMenu = { render: () => <Menu />, parameters: { pressFirst: 'Open' } };
export const Decision = { render: () => <Prompt />, parameters: { pressFirst: 'Ask' } };
export const Select = {
  render: () => (
    <ActionSheetSelect label="Store" options={stores} placeholder="Choose a store" onSelect={(_, close) => close()} />
  ),
};

export const SelectOpen = { ...Select, parameters: { pressFirst: 'Store' } };

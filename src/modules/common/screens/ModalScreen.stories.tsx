/*
 * Shows `ModalScreen` in the Storybook catalogue, inside a `StoryScreen` that supplies the
 * surroundings.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { StoryNote } from '../catalogue/StoryNote';
import { StoryScreen } from '../catalogue/StoryScreen';
import { ModalScreen } from './ModalScreen';

const meta: Meta<typeof ModalScreen> = { component: ModalScreen, parameters: { layout: 'fullscreen' } };
export default meta;

/**
 * The story's own header is hidden so that the modal's is the one on view. `closeButtonType` is
 * passed because the default is `back`.
 */
export const WithCloseButton: StoryObj<typeof ModalScreen> = {
  render: () => (
    <StoryScreen headerShown={false}>
      <ModalScreen title="Share link" closeButtonType="close">
        <StoryNote>The header stays clear of Android’s status bar, and its button goes back.</StoryNote>
      </ModalScreen>
    </StoryScreen>
  ),
};

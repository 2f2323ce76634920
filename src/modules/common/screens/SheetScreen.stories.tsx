import type { Meta, StoryObj } from '@storybook/react-native';
import { StoryNote } from '../catalogue/StoryNote';
import { StoryScreen } from '../catalogue/StoryScreen';
import { Anchor } from '../components/Anchor';
import { SheetScreen } from './SheetScreen';

const meta: Meta<typeof SheetScreen> = { component: SheetScreen, parameters: { layout: 'fullscreen' } };
export default meta;

export const Default: StoryObj<typeof SheetScreen> = {
  render: () => (
    <StoryScreen headerShown={false}>
      <SheetScreen label="Choose one" footer={<Anchor standalone>What are these?</Anchor>}>
        <StoryNote>As high as its content. A press above it goes back.</StoryNote>
      </SheetScreen>
    </StoryScreen>
  ),
};

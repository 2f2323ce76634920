/*
 * Shows `SheetScreen` in the Storybook catalogue with a short menu and a footer link, so that its
 * height follows its content.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { StoryScreen } from '../catalogue/StoryScreen';
import { Anchor } from '../components/Anchor';
import { MenuListItem } from '../components/MenuListItem';
import { SheetScreen } from './SheetScreen';

const meta: Meta<typeof SheetScreen> = { component: SheetScreen, parameters: { layout: 'fullscreen' } };
export default meta;

/**
 * Two rows are few enough to leave an area free above the panel, which is what the second label
 * asks to press.
 */
export const Default: StoryObj<typeof SheetScreen> = {
  render: () => (
    <StoryScreen headerShown={false}>
      <SheetScreen label="Choose one" footer={<Anchor standalone>What are these?</Anchor>}>
        <MenuListItem label="As high as its content" />
        <MenuListItem label="A press above it goes back" hasBorder={false} />
      </SheetScreen>
    </StoryScreen>
  ),
};

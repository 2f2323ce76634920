/*
 * Documents the alert and shows it in two stories. `Basic` has no `render`, so it is built from
 * the component and the merged args, and the controls can change it. `Kinds` renders a fixed set
 * and ignores the args.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { Alert } from './Alert';
import { Anchor } from './Anchor';

/**
 * Markdown in a template literal: backticks must be escaped, and the lines stay at the margin
 * because indented text could turn into a code block.
 */
const notes = `
# Alert

A notice within a screen that tells the user what matters now.

\`import { Alert } from '@/modules/common'\`

## Kinds

### Info
Useful information that needs no action.

### Success
What the user did has worked.

### Warning
Something needs attention soon, or can't be undone.

### Error
Something failed. Not dismissible: it stays until its cause is resolved.

## Best practices

- Place it high in the screen.
- Don't offer to dismiss it when the user must act.
- Keep the title to 32 characters and the message to 80.
`;

/**
 * The args and the padding around the story apply to the whole file, and a story adds to them.
 */
const meta: Meta<typeof Alert> = {
  component: Alert,
  tags: ['autodocs'],
  args: { title: 'Hello world' },
  decorators: [
    (Story) => (
      <View style={{ padding: 16 }}>
        <Story />
      </View>
    ),
  ],
  argTypes: {
    message: { control: 'text' },
    type: { control: 'radio', options: ['info', 'warning', 'error', 'success'] },
    hideIcon: { control: 'boolean' },
    size: { control: 'radio', options: ['small', 'standard'] },
  },
  parameters: { notes },
};
export default meta;

type Story = StoryObj<typeof Alert>;

/**
 * Together with the shared args this is a warning titled `Hello world`, without a message.
 */
export const Basic: Story = { args: { type: 'warning', size: 'standard' } };

/**
 * Varies the content as well as the type: a title with a message, either one alone, and an element
 * in place of the message text.
 */
export const Kinds: Story = {
  render: () => (
    <View style={{ gap: 12 }}>
      <Alert type="info" title="Your trial ends on Friday" message="You keep your links and lose the themes." />
      <Alert type="success" title="Profile published" />
      <Alert type="warning" message="This link is hidden from visitors until you add its URL." />
      <Alert
        type="error"
        title="We couldn't save your changes"
        messageComponent={<Anchor>Try again</Anchor>}
        onDismissPress={() => {}}
      />
      <Alert type="info" size="small" message="Small, for tight places" />
    </View>
  ),
};

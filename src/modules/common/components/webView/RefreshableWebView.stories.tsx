/*
 * Shows the pull-to-refresh web view as a preview that stays on its page, without an address, and
 * as a website with a progress bar. The page is inlined as a data URL, so these stories load it
 * without a server.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { StoryScreen } from '../../catalogue/StoryScreen';
import { RefreshableWebView } from './RefreshableWebView';
import { WebPage } from './WebPage';

/**
 * The tall block makes the page scroll, so that pull-to-refresh can be tried away from the top
 * too.
 */
const page = `<meta name="viewport" content="width=device-width"><body style="font:18px sans-serif;margin:0;text-align:center;background:#FFF1BF">
<h1>Mia</h1><p><a href="https://corvessa.com/other">A page of the service</a></p><p><a href="https://shop.example/">Another site</a></p>
<div style="height:1500px"></div>`;

const meta: Meta<typeof RefreshableWebView> = {
  component: RefreshableWebView,
  parameters: { layout: 'fullscreen' },
  decorators: [
    (Story) => (
      <StoryScreen headerShown={false}>
        <Story />
      </StoryScreen>
    ),
  ],
};
export default meta;

type Story = StoryObj<typeof RefreshableWebView>;

export const Preview: Story = {
  args: { uri: `data:text/html,${encodeURIComponent(page)}`, disableNavigation: true },
};

/**
 * Without `uri` no web view mounts, so the loading view stays.
 */
export const WithoutUrl: Story = {};

export const WithProgress: Story = { render: () => <WebPage url={`data:text/html,${encodeURIComponent(page)}`} /> };

/*
 * Renders the empty state with a search term, so the title includes both translated parts.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { NoResults } from './NoResults';

const meta: Meta<typeof NoResults> = { component: NoResults };
export default meta;

export const ForATerm: StoryObj<typeof NoResults> = { args: { searchTerm: 'vinyl' } };

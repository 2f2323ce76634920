/*
 * Shows the payout card in Storybook as earned, pending and as a payout.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { TransactionPayoutCard } from './TransactionPayoutCard';

/**
 * The amounts agree with each other: 7% of 4400 is 308. The payout story inherits the sale's
 * values too, but the card leaves them out.
 */
const meta: Meta<typeof TransactionPayoutCard> = {
  component: TransactionPayoutCard,
  args: { type: 'shop', status: 'PAID', listValue: 4400, displayRate: 7, earningAmount: 308, currency: 'USD' },
};
export default meta;

type Story = StoryObj<typeof TransactionPayoutCard>;

export const Earned: Story = {};
export const Pending: Story = { args: { status: 'PENDING' } };
export const Payout: Story = { args: { type: 'payout', status: null } };

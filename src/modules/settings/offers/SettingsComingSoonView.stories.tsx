/*
 * Shows the coming soon page once for each of six settings, full screen. The stories differ only
 * in the type they pass, which decides the description.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import type { SettingsComingSoonType } from '../shared/SettingsComingSoonType';
import SettingsComingSoonView from './SettingsComingSoonView';

const meta: Meta<typeof SettingsComingSoonView> = {
  component: SettingsComingSoonView,
  parameters: { layout: 'fullscreen' },
};
export default meta;

type Story = StoryObj<typeof SettingsComingSoonView>;

/**
 * Imitates the one part of the route that the page reads, so a story needs no real navigation
 * params beyond the type.
 */
const about = (type: SettingsComingSoonType): Story => ({ args: { route: { params: { type } } } });

export const MailingList = about('MailingList');
export const Analytics = about('Analytics');
export const AffiliateProgram = about('AffiliateProgram');
export const MyInformation = about('MyInformation');
export const ResetPassword = about('ResetPassword');
export const DeleteAccount = about('DeleteAccount');

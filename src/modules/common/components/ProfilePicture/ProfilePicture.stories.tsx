/*
 * Shows the avatar as an image, as initials in several sizes, and once for each theme. Each avatar
 * has a `uri`, a `username` or a `pageTitle`, so none of them takes its initials from the account
 * in the user store.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { ProfilePicture } from './ProfilePicture';
import { ThemeMapEnum } from './ThemeMapEnum';

const meta: Meta<typeof ProfilePicture> = { component: ProfilePicture };
export default meta;

/**
 * Encoded, because a raw `#` in the fill colors would start the URL's fragment and cut off the
 * image.
 */
const svg = encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path fill="#FE7CEA" d="M0 0h8v8H0z"/><circle cx="4" cy="3.4" r="1.4" fill="#fff"/><path fill="#fff" d="M1 8a3 3 0 0 1 6 0z"/></svg>',
);

export const Kinds: StoryObj<typeof ProfilePicture> = {
  // In the loop, a hyphen in the theme key becomes a blank, so a two-part key gives two initials.
  render: () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 }}>
      <ProfilePicture size={72} uri={`data:image/svg+xml,${svg}`} isPrimary />
      <ProfilePicture size={72} fontSize={32} pageTitle="Green Shop" theme={ThemeMapEnum.leaf} isPrimary />
      <ProfilePicture size={48} username="@mia" theme={ThemeMapEnum.iris} />
      <ProfilePicture username="mia" theme={ThemeMapEnum.bloom} fontSize={12} />
      {Object.values(ThemeMapEnum).map((theme) => (
        <ProfilePicture key={theme} size={36} fontSize={14} pageTitle={theme.replace('-', ' ')} theme={theme} />
      ))}
    </View>
  ),
};

/*
 * Checks whether the initials and the color come from the account in the user store or from the
 * props. The stored account has a title and the theme `leaf`; the last case proves that neither
 * leaks into an account given by its username alone.
 */
import { render, screen } from '@testing-library/react-native';
import { UserStore } from '@/core/user/UserStore';
import { Colors } from '@/theme/Colors';
import { signedInUser, startService } from '@test/service';
import { ProfilePicture } from './ProfilePicture';

test.each([
  ['no account', {}, 'GS', Colors.Forest],
  ['another account', { username: 'mia', pageTitle: 'Mia Lund', theme: 'iris' }, 'ML', Colors.Chartreuse],
  ['an account without title and theme', { username: 'mia' }, 'M', Colors.Black],
])('shows initials and theme color when given %s', async (_, account, initials, backgroundColor) => {
  const user = await signedInUser(startService());
  const page = { pageTitle: 'Green Shop', theme: { __typename: 'AccountTheme' as const, key: 'leaf' } };
  // The store is filled before the render, and `&&` leaves a missing `selectedAccount` missing
  // instead of building a partial one.
  UserStore.setState({
    user: { ...user, selectedAccount: user.selectedAccount && { ...user.selectedAccount, ...page } },
  });
  await render(<ProfilePicture {...account} />);
  expect(screen.getByTestId('profile-initials')).toHaveTextContent(initials);
  expect(screen.getByTestId('profile-initials-container')).toHaveStyle({ backgroundColor });
});

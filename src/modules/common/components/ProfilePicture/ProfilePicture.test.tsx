import { render, screen } from '@testing-library/react-native';
import { Colors } from '@/theme/Colors';
import { ProfilePicture } from './ProfilePicture';
import { useSelectedAppearance } from './selectedAppearance';

test.each([
  ['no account', {}, 'GS', Colors.Forest],
  ['another account', { username: 'mia', pageTitle: 'Mia Lund', theme: 'iris' }, 'ML', Colors.Chartreuse],
  ['an account without title and theme', { username: 'mia' }, 'M', Colors.Black],
])('shows initials and theme color when given %s', async (_, account, initials, backgroundColor) => {
  useSelectedAppearance.setState({ pageTitle: 'Green Shop', theme: 'leaf' });
  await render(<ProfilePicture {...account} />);
  expect(screen.getByTestId('profile-initials')).toHaveTextContent(initials);
  expect(screen.getByTestId('profile-initials-container')).toHaveStyle({ backgroundColor });
});

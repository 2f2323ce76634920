/*
 * Renders one message with nested tags: the full text must keep all but the `u` tags, and the
 * inner word must carry the underline.
 */
import { render, screen } from '@testing-library/react-native';
import { Message } from './Message';

test('underlines <u> tags and renders all other tags as plain text', async () => {
  await render(<Message message="<b>Now <u>refresh</u></b> this <script>page</script>" />);
  expect(screen.getByTestId('message-style-text')).toHaveTextContent('<b>Now refresh</b> this <script>page</script>');
  expect(screen.getByText('refresh')).toHaveStyle({ textDecorationLine: 'underline' });
});

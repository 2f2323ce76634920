import { fireEvent, render, screen } from '@testing-library/react-native';
import { WebView } from './WebView';

test('a link for a new window goes through onRequest like any other', async () => {
  const onRequest = jest.fn(() => false);
  await render(<WebView uri="https://corvessa.com/mia" onRequest={onRequest} />);
  await fireEvent(screen.root!, 'openWindow', { nativeEvent: { targetUrl: 'intent://pay' } });
  expect(onRequest).toHaveBeenCalledWith({ url: 'intent://pay', isTopFrame: true, canGoBack: false });
});

/*
 * Runs the link from the verification e-mail through the rendered app and checks which toast it
 * leads to. Each case first presses resend twice, the first time with the request refused, then
 * reads the link from the service's mail page. Its `prepare` step then disturbs the service, or
 * follows the link in advance, before the app navigates to it.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { renderApp } from '@test/renderApp';
import type { Service } from '../../../service/service';
import { DEFAULT_ORIGIN } from '../../../service/settings';
import { DeepLinking } from './DeepLinking';

async function linkInMail(service: Service): Promise<string> {
  const inbox = await (await service.fetch(`${DEFAULT_ORIGIN}/mail`)).text();
  // The link stands in an HTML attribute, so its ampersands are escaped as `&#38;` and must be
  // turned back before the URL is used.
  return /href="([^"]+verify-email[^"]+)"/.exec(inbox)?.[1]?.replaceAll('&#38;', '&') ?? '';
}

test.each<[string, string, (service: Service, link: string) => unknown]>([
  ['success', 'is accepted', () => undefined],
  [
    'success',
    'is accepted, but the response is lost',
    ({ controls }) => controls.loseResponse({ operation: 'verifyEmail' }),
  ],
  [
    'success',
    'is accepted, but the user fails to load',
    ({ controls }) => controls.refuse({ operation: 'GetIsEmailVerified' }),
  ],
  ['success', 'has been followed before', (service, link) => service.fetch(link)],
  ['error', 'is refused', ({ controls }) => controls.refuse({ operation: 'verifyEmail', message: 'Expired' })],
])('the link in the e-mail shows as a %s if it %s', async (type, _, prepare) => {
  const { service, toasts } = await renderApp({ user: 'ines@example.com' });
  const resend = async () => userEvent.press(await screen.findByText('Resend verification link'));
  service.controls.refuse({ operation: 'POST /rest/request-verification-email', status: 500 });
  await resend();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await resend();
  await waitFor(() => expect(toasts).toHaveLength(2));
  const link = await linkInMail(service);
  await prepare(service, link);
  await act(() => DeepLinking.navigate(link));
  // The first two toasts belong to the resends. The rest must match an array of one, so a second
  // toast for the link would not match either.
  await waitFor(() => expect(toasts.slice(2)).toMatchObject([{ type }]));
});

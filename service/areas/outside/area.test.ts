/*
 * Follows the submit link of the application page and checks that it equals the profile endpoint
 * from the settings and that the service answers there.
 */
import { createService } from '../../service.ts';
import { DEFAULT_ORIGIN, settingsFor } from '../../settings.ts';

it('ends the application for a shop where the app closes its browser', async () => {
  const service = createService();
  const application = await (await service.fetch(`${DEFAULT_ORIGIN}/pages/corvessa.com/shops/apply`)).text();
  const [, end = ''] = /class="submit" href="([^"]+)"/.exec(application) ?? [];
  expect(end).toBe(settingsFor(DEFAULT_ORIGIN).PROFILE_ENDPOINT);
  expect((await service.fetch(end)).status).toBe(200);
});

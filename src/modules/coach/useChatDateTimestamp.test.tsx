/*
 * Checks that a new message's label turns into a time of day, on a device that knows its time zone
 * and on ones that don't.
 */
import { act, renderHook } from '@testing-library/react-native';
import { LocaleProvider } from '@/core/locale';
import { useChatDateTimestamp } from './useChatDateTimestamp';

/**
 * Kept before the spy replaces it, as the mock would otherwise call itself.
 */
const { DateTimeFormat } = Intl;

/** A device in Tokyo that reports this time zone. */
const reportTimeZone = (timeZone: string) =>
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation((tag, options) => {
    // Options given by the caller override Tokyo, so a request for UTC really formats in UTC.
    const formatter = new DateTimeFormat(tag, { timeZone: 'Asia/Tokyo', ...options });
    return Object.assign(formatter, {
      resolvedOptions: () => ({ ...new DateTimeFormat().resolvedOptions(), timeZone }),
    });
  });

test.each([
  ['Asia/Tokyo', /^12:04\sAM$/],
  ['Etc/Unknown', /^3:04\sPM$/],
  ['', /^3:04\sPM$/],
])('a message is recent for a minute, and then shows its time in the zone "%s"', async (timeZone, time) => {
  // The message is 30 seconds old here. Its time, 15:04 in UTC, is 12:04 AM in Tokyo.
  jest.useFakeTimers({ now: new Date('2026-03-01T15:04:30Z') });
  reportTimeZone(timeZone);
  const sentAt = new Date('2026-03-01T15:04:00Z');
  const { result } = await renderHook(() => useChatDateTimestamp(sentAt), { wrapper: LocaleProvider });
  expect(result.current).toBe('Just now');
  await act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toMatch(time);
});

import { addEventListener, fetch as readNetInfo } from '@react-native-community/netinfo';
import { act } from '@testing-library/react-native';

/** Tells the app that the device has a connection again. */
export async function reconnect() {
  const connected = await readNetInfo();
  await act(() => jest.mocked(addEventListener).mock.calls.forEach(([listener]) => listener(connected)));
}

import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createStackNavigator } from '@react-navigation/stack';
import { platform } from '@/platform/device';

type ScreenStack<Params extends ParamListBase> = ReturnType<typeof createNativeStackNavigator<Params>>;

/**
 * A stack of full screens: the JS stack on Android, the native one on iOS. Both take the same screen records, and each
 * ignores the other's options.
 */
export const createScreenStack = <Params extends ParamListBase>(): ScreenStack<Params> =>
  platform === 'android'
    ? // oxlint-disable-next-line typescript/no-unsafe-type-assertion -- the two navigators' types are unrelated
      (createStackNavigator<Params>() as unknown as ScreenStack<Params>)
    : createNativeStackNavigator<Params>();

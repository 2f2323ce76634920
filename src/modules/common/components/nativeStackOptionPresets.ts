import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { FontFamily } from '@/theme/Fonts';

/** Options that several screens of a native stack share. Their colours are the same in both schemes. */
export const nativeStackOptionPresets = {
  stackScreenHeader: {
    headerBackButtonDisplayMode: 'minimal',
    headerStyle: { backgroundColor: 'white' },
    headerTintColor: 'black',
    headerTitleStyle: { fontSize: 20, fontFamily: FontFamily.Bold },
  },
  modalScreen: { headerShown: false, presentation: 'modal' },
} as const satisfies Record<string, NativeStackNavigationOptions>;

/*
 * Binds the share routes to their screens in one native stack that opens on the hub, `ShareView`.
 * The stack's own headers are off; the hub brings its title and close button through
 * `ModalScreen`.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ShareRoutes } from '@/navigation/routes/nestedRoutes';
import type { ShareParameters } from '@/navigation/routes/RootParameters';
import { QRCodeView } from './qrCode/QRCodeView';
import { ShareView } from './ShareView';
import { ShareSocialPlatformsView } from './socials/ShareSocialPlatformsView';
import { ShareToView } from './socials/ShareToView';
import { SingleSocialPlatformView } from './socials/SingleSocialPlatformView';

/**
 * Made once, outside the component: a stack created during a render would be a new component type
 * each time and lose its screens' state.
 */
const Stack = createNativeStackNavigator<ShareParameters>();

export default function ShareStackNavigator() {
  return (
    <Stack.Navigator initialRouteName={ShareRoutes.Main} screenOptions={{ headerShown: false }}>
      <Stack.Screen name={ShareRoutes.Main} component={ShareView} />
      <Stack.Screen name={ShareRoutes.QRCode} component={QRCodeView} />
      <Stack.Screen name={ShareRoutes.SocialPlatforms} component={ShareSocialPlatformsView} />
      <Stack.Screen name={ShareRoutes.SingleSocialPlatform} component={SingleSocialPlatformView} />
      <Stack.Screen name={ShareRoutes.ShareTo} component={ShareToView} />
    </Stack.Navigator>
  );
}

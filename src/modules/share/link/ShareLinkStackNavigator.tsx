/*
 * Builds the stack of the share flow, which starts at the main share screen and opens the others
 * from its menu. The stack's own header is off because each screen is framed by a `ModalScreen`.
 * Three of them render that frame themselves, and the notify screen gets it through `layout`.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PropsWithChildren } from 'react';
import { ModalScreen } from '@/modules/common';
import { ShareLinkRoutes } from '@/navigation/routes/nestedRoutes';
import type { ShareLinkParameters } from '@/navigation/routes/RootParameters';
import NotifySubscribersView from '../notify/NotifySubscribersView';
import { DestinationView } from './DestinationView';
import { CustomizeView } from './path/CustomizeView';
import { ShareLinkView } from './ShareLinkView';

const Stack = createNativeStackNavigator<ShareLinkParameters>();

export default function ShareLinkStackNavigator() {
  return (
    <Stack.Navigator initialRouteName={ShareLinkRoutes.Main} screenOptions={{ headerShown: false }}>
      <Stack.Screen name={ShareLinkRoutes.Main} component={ShareLinkView} />
      <Stack.Screen name={ShareLinkRoutes.Destination} component={DestinationView} />
      <Stack.Screen name={ShareLinkRoutes.Customize} component={CustomizeView} />
      <Stack.Screen
        name={ShareLinkRoutes.NotifySubscribers}
        component={NotifySubscribersView}
        layout={withModalHeader}
      />
    </Stack.Navigator>
  );
}

/**
 * Can stand below the navigator that uses it, since that function first runs after the whole
 * module has loaded.
 */
const withModalHeader = ({ children }: PropsWithChildren) => <ModalScreen>{children}</ModalScreen>;

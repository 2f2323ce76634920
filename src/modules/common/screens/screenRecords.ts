import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions, NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import type { RootParameters, RootRoute } from '@/navigation/routes/RootParameters';

/**
 * Options for both the native and the JS stack; each ignores those of the other. Set the background with `contentStyle`
 * for both.
 */
export type ScreenOptions = NativeStackNavigationOptions &
  Pick<
    StackNavigationOptions,
    'cardStyle' | 'cardOverlayEnabled' | 'headerLeftContainerStyle' | 'headerRightContainerStyle'
  >;

/** A screen's props: `ScreenProps<'Corvessa.EditLinkDetails'>`. */
export type ScreenProps<Name extends RootRoute> = {
  route: RouteProp<RootParameters, Name>;
  navigation: NativeStackNavigationProp<RootParameters, Name>;
};

/** Declared as a method to make its props bivariant, so that one array can hold screens with different props. */
export type ScreenComponent<Props> = { render(props: Props): ReactNode }['render'];
type OptionsOf<Props> = ScreenOptions | { of(props: Props): ScreenOptions }['of'];

/** A screen that a feature registers with the root navigator. */
export type ScreenRecord<Name extends RootRoute> = {
  name: Name;
  component: ScreenComponent<ScreenProps<Name>>;
  options?: OptionsOf<ScreenProps<Name>>;
  type?: 'Screen';
};

/** The props that all screens have, whatever their route. */
export type AnyScreenProps = { route: { key: string; name: string; params?: object }; navigation: object };

export type AnyScreenRecord = {
  name: RootRoute;
  component: ScreenComponent<AnyScreenProps>;
  options?: OptionsOf<AnyScreenProps>;
  type?: 'Screen';
};

export type ScreenGroup = { type: 'Group'; children: readonly AnyScreenRecord[]; screenOptions: ScreenOptions };

/** Declares a screen, type-checking its component and options against the route's params. */
export const screen = <Name extends RootRoute>(record: ScreenRecord<Name>): ScreenRecord<Name> => record;

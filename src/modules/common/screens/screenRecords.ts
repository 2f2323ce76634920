import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions, NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import type { RootParameters, RootRoute } from '@/navigation/routes/RootParameters';

/**
 * Options of both kinds of stack. Each kind passes over what only the other knows; a background is given as
 * `contentStyle` for both.
 */
export type ScreenOptions = NativeStackNavigationOptions &
  Pick<
    StackNavigationOptions,
    'cardStyle' | 'cardOverlayEnabled' | 'headerLeftContainerStyle' | 'headerRightContainerStyle'
  >;

/** What a screen is given: `ScreenProps<'Corvessa.EditLinkDetails'>`. */
export type ScreenProps<Name extends RootRoute> = {
  route: RouteProp<RootParameters, Name>;
  navigation: NativeStackNavigationProp<RootParameters, Name>;
};

/** A method's type, so that a list can hold screens that take different things. */
export type ScreenComponent<Props> = { render(props: Props): ReactNode }['render'];
type OptionsOf<Props> = ScreenOptions | { of(props: Props): ScreenOptions }['of'];

/** What a feature tells the root navigator of one of its screens. */
export type ScreenRecord<Name extends RootRoute> = {
  name: Name;
  component: ScreenComponent<ScreenProps<Name>>;
  options?: OptionsOf<ScreenProps<Name>>;
  type?: 'Screen';
};

/** What the navigator itself knows of a screen. */
export type AnyScreenProps = { route: { key: string; name: string; params?: object }; navigation: object };

export type AnyScreenRecord = {
  name: RootRoute;
  component: ScreenComponent<AnyScreenProps>;
  options?: OptionsOf<AnyScreenProps>;
  type?: 'Screen';
};

export type ScreenGroup = { type: 'Group'; children: readonly AnyScreenRecord[]; screenOptions: ScreenOptions };

/** Declares a screen; its options and its component are checked against what its route takes. */
export const screen = <Name extends RootRoute>(record: ScreenRecord<Name>): ScreenRecord<Name> => record;

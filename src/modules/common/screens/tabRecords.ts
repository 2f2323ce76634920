import type { BottomTabNavigationOptions, BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import type { RouteProp } from '@react-navigation/native';
import type { HomeTabRoute } from '@/navigation/routes/HomeTabRoutes';
import type { AppParameters, HomeTabParameters } from '@/navigation/routes/RootParameters';
import type { ThemedColor } from '@/theme/ColorTokens';
import type { AnyScreenProps, ScreenComponent } from './screenRecords';

export type TabProps<Name extends HomeTabRoute> = {
  route: RouteProp<HomeTabParameters, Name>;
  navigation: BottomTabNavigationProp<AppParameters, Name>;
};

/** A tab that a feature registers with the tab navigator. */
export type TabRecord<Name extends HomeTabRoute> = {
  name: Name;
  component: ScreenComponent<TabProps<Name>>;
  options: BottomTabNavigationOptions;
  /** The header's background. */
  backgroundColor?: ThemedColor;
  /** Unmounts the tab on blur, so that it starts fresh each time it is selected. */
  isDiscardedOnBlur?: boolean;
};

export type AnyTabRecord = Omit<TabRecord<HomeTabRoute>, 'component'> & { component: ScreenComponent<AnyScreenProps> };

export const tab = <Name extends HomeTabRoute>(record: TabRecord<Name>): TabRecord<Name> => record;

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

/** What a feature tells the tab bar of its tab. */
export type TabRecord<Name extends HomeTabRoute> = {
  name: Name;
  component: ScreenComponent<TabProps<Name>>;
  options: BottomTabNavigationOptions;
  /** Of the header. */
  backgroundColor?: ThemedColor;
  /** Begins anew each time that the tab is selected. */
  isDiscardedOnBlur?: boolean;
};

export type AnyTabRecord = Omit<TabRecord<HomeTabRoute>, 'component'> & { component: ScreenComponent<AnyScreenProps> };

export const tab = <Name extends HomeTabRoute>(record: TabRecord<Name>): TabRecord<Name> => record;

import type { TextKey } from '@/i18n/TextKey';
import { dimsBelowModals } from '@/platform/modalDimming';
import { HeaderBack } from '../components/headers/HeaderBack';
import { HeaderDone } from '../components/headers/HeaderDone';
import { HeaderHelpLink } from '../components/headers/HeaderHelpLink';
import { HeaderTitle } from '../components/headers/HeaderTitle';
import { nativeStackOptionPresets } from '../components/nativeStackOptionPresets';
import type { ScreenOptions } from './screenRecords';

/** Header options to combine: `options: { ...titled('Settings:…'), ...withDone }`. */
export const titled = (title: string): ScreenOptions => ({ headerTitle: () => <HeaderTitle title={title} /> });
export const untitled: ScreenOptions = { headerTitle: '' };
export const withBack: ScreenOptions = { headerLeft: () => <HeaderBack /> };
export const withDone: ScreenOptions = {
  headerLeft: () => <HeaderDone />,
  // Leaves room for a text instead of an icon beside the title.
  headerBackButtonDisplayMode: 'default',
};
export const withHelp = (urlKey: TextKey): ScreenOptions => ({ headerRight: () => <HeaderHelpLink href={urlKey} /> });

export const modal: ScreenOptions = nativeStackOptionPresets.modalScreen;

/** A modal with a transparent background, so that the screen below stays visible. For a `SheetScreen`. */
export const sheet: ScreenOptions = {
  presentation: dimsBelowModals ? 'modal' : 'transparentModal',
  headerShown: false,
  gestureEnabled: true,
  contentStyle: { backgroundColor: 'transparent' },
};

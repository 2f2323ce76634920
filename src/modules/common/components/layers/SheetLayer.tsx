import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, type PropsWithChildren } from 'react';
import { useDismissKey } from '@/platform/dismissKey';
import { useLayerClosing } from './closeLayers';
import { Hideable } from './Hideable';
import { AppHostContext, ScreenHostContext } from './LayerHosts';
import { OverlayLayer } from './OverlayLayer';
import { Portal } from './Portal';
import { useRouteCover } from './useRouteCover';

type Props = PropsWithChildren<{ isModal: boolean; onBack: () => void }>;

/**
 * Where a sheet renders. A modal one covers whichever screen is in front, header included. No route can get above it, so
 * it hides while one that opened later is showing. A non-modal one belongs to its screen, and later routes cover it.
 *
 * The children keep the app's providers and their screen's `navigation` and `route`, but no other context.
 */
export function SheetLayer({ isModal, onBack, children }: Props) {
  const host = use(isModal ? AppHostContext : ScreenHostContext);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const cover = useRouteCover();
  useDismissKey(onBack, cover === 'none');
  useLayerClosing(onBack);
  if (!host) throw new Error('A sheet must be rendered inside an AppLayerHost.');

  return (
    <Portal host={host}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          {isModal ? (
            <OverlayLayer isHidden={cover !== 'none'}>{children}</OverlayLayer>
          ) : (
            <Hideable isHidden={cover === 'nestedScreen'}>{children}</Hideable>
          )}
        </NavigationRouteContext>
      </NavigationContext>
    </Portal>
  );
}

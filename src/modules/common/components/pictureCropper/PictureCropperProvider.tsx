import { useEffect, useEffectEvent, useLayoutEffect, useState, type PropsWithChildren } from 'react';
import { Keyboard } from 'react-native';
import { registerPictureCropper, type CropRequest } from '@/core/handles/pictureCropper';
import { accountChanged } from '@/core/session/events';
import { lazyScreen } from '../../screens/lazyScreen';
import { ModalLayer } from '../layers/ModalLayer';

const PictureCropper = lazyScreen(async () => ({ default: (await import('./PictureCropper')).PictureCropper }));

/** Shows the app's one picture cropper above everything else. Mounted once, around all screens. */
export function PictureCropperProvider({ children }: PropsWithChildren) {
  const [request, setRequest] = useState<CropRequest>();
  useLayoutEffect(
    () =>
      registerPictureCropper((next) => {
        // A field that was focused before the picker opened would keep its keyboard above the cropper's buttons.
        Keyboard.dismiss();
        setRequest(next);
      }),
    [],
  );

  const finish: CropRequest['onFinish'] = (frame) => {
    setRequest(undefined);
    request?.onFinish(frame);
  };
  const cancel = () => finish(undefined);
  // The picture was for the previous account.
  const onAccountChanged = useEffectEvent(cancel);
  useEffect(() => accountChanged.register(() => onAccountChanged()), []);

  return (
    <>
      {children}
      {request && (
        <ModalLayer onBack={cancel}>
          <PictureCropper {...request} onFinish={finish} />
        </ModalLayer>
      )}
    </>
  );
}

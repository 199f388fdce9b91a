import { lazy, Suspense, type ComponentPropsWithRef } from 'react';
import readerAddress from 'zxing-wasm/reader/zxing_reader.wasm';

/** A browser that can't read barcodes gets a reader, from our own server and not from a public one. */
const ReadingCamera = lazy(async () => {
  const { setZXingModuleOverrides } = await import('barcode-detector');
  setZXingModuleOverrides({ locateFile: () => readerAddress });
  return { default: (await import('expo-camera')).CameraView };
});

/** The library says that it is ready once it has the camera, which may be before the first picture. */
function whenPictureComes(tell: () => void) {
  const video = [...document.querySelectorAll('video')].at(-1);
  if (!video || video.readyState === video.HAVE_ENOUGH_DATA) tell();
  else video.addEventListener('canplaythrough', tell, { once: true });
}

type CameraProps = ComponentPropsWithRef<typeof ReadingCamera>;

export const Camera = ({ onCameraReady, ...props }: CameraProps) => (
  <Suspense fallback={null}>
    <ReadingCamera {...props} onCameraReady={() => whenPictureComes(() => onCameraReady?.())} />
  </Suspense>
);

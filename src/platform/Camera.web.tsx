import { lazy, Suspense, type ComponentPropsWithRef } from 'react';
import readerAddress from 'zxing-wasm/reader/zxing_reader.wasm';

/** A browser that can't read barcodes gets a reader, from our own server and not from a public one. */
const ReadingCamera = lazy(async () => {
  const { setZXingModuleOverrides } = await import('barcode-detector');
  setZXingModuleOverrides({ locateFile: () => readerAddress });
  return { default: (await import('expo-camera')).CameraView };
});

export const Camera = (props: ComponentPropsWithRef<typeof ReadingCamera>) => (
  <Suspense fallback={null}>
    <ReadingCamera {...props} />
  </Suspense>
);

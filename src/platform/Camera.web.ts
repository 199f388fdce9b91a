import { setZXingModuleOverrides } from 'barcode-detector';
import readerAddress from 'zxing-wasm/reader/zxing_reader.wasm';

// A browser that can't read barcodes itself gets a reader, from our own server and not from a public one.
setZXingModuleOverrides({ locateFile: () => readerAddress });

export { CameraView as Camera } from 'expo-camera';

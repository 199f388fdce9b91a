import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { prepareZXingModule, writeBarcode, type WriterOptions } from 'zxing-wasm/writer';

const writer = readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));
prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(writer).buffer as ArrayBuffer } });

export type CodeFormat = WriterOptions['format'];

/** Product codes are bars; most others that the chain prints are squares. */
const usualFormat = (text: string): CodeFormat => (/^\d{13}$/.test(text) ? 'EAN13' : 'QRCode');

/** Runs in the page: its camera films a canvas. A refused camera stays refused. Web pages in the app have none. */
export const filmedCanvas = `if (window === window.top) {
  const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
  const context = canvas.getContext('2d');
  const code = new Image();
  setInterval(() => {
    context.fillStyle = code.src ? 'white' : 'silver';
    context.fillRect(0, 0, 640, 480);
    if (!code.src) return;
    const scale = Math.min(560 / code.width, 400 / code.height);
    const width = code.width * scale;
    const height = code.height * scale;
    context.imageSmoothingEnabled = false;
    context.drawImage(code, (640 - width) / 2, (480 - height) / 2, width, height);
  }, 100);

  const devices = navigator.mediaDevices;
  const open = devices.getUserMedia.bind(devices);
  devices.getUserMedia = async (wanted) => {
    (await open(wanted)).getTracks().forEach((track) => track.stop());
    return canvas.captureStream(10);
  };
  globalThis.showToCamera = (picture) => (picture ? (code.src = picture) : code.removeAttribute('src'));
}`;

/** What a page's camera sees from now on: a code, or nothing but a grey wall. */
export async function showToCamera(page: Page, text?: string, format?: CodeFormat) {
  let picture = '';
  if (text) {
    const { svg, error } = await writeBarcode(text, { format: format ?? usualFormat(text), scale: 8 });
    if (error) throw new Error(error);
    picture = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  }
  await page.evaluate(`showToCamera(${JSON.stringify(picture)})`);
}

import { closeSync, openSync, readFileSync, writeSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { prepareZXingModule, writeBarcode, type WriterOptions } from 'zxing-wasm/writer';

/** Chromium takes this film for its camera. It reads it anew each time the app opens the camera. */
export const cameraFilm = join(tmpdir(), `camera-${process.pid}.y4m`);

const WIDTH = 640;
const HEIGHT = 480;
const colourless = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);

interface ShownCode {
  text: string;
  format: WriterOptions['format'];
}

const writer = readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));
prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(writer).buffer as ArrayBuffer } });

/** The code in black on white, as large as fits into the picture. */
async function pictureOf({ text, format }: ShownCode) {
  const { symbol, error } = await writeBarcode(text, { format, scale: 1 });
  if (error) throw new Error(error);
  const scale = Math.floor(Math.min((WIDTH * 0.8) / symbol.width, (HEIGHT * 0.8) / symbol.height));
  const left = Math.floor((WIDTH - symbol.width * scale) / 2);
  const top = Math.floor((HEIGHT - symbol.height * scale) / 2);

  const picture = Buffer.alloc(WIDTH * HEIGHT, 255);
  for (let y = 0; y < symbol.height * scale; y++) {
    const row = Math.floor(y / scale) * symbol.width;
    for (let x = 0; x < symbol.width * scale; x++) {
      picture[(top + y) * WIDTH + left + x] = symbol.data[row + Math.floor(x / scale)] ?? 255;
    }
  }
  return picture;
}

/** What the camera sees from its next start on: a code, or nothing but a grey wall. */
export async function showToCamera(code?: ShownCode) {
  const picture = code ? await pictureOf(code) : Buffer.alloc(WIDTH * HEIGHT, 160);
  const film = openSync(cameraFilm, 'w');
  writeSync(film, `YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\n`);
  writeSync(film, Buffer.concat([Buffer.from('FRAME\n'), picture, colourless]));
  closeSync(film);
}

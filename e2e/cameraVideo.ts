import { closeSync, openSync, readFileSync, writeSync } from 'node:fs';
import { prepareZXingModule, writeBarcode, type WriterOptions } from 'zxing-wasm/writer';

const WIDTH = 640;
const HEIGHT = 480;
const FRAMES_A_SECOND = 5;

export interface ShownCode {
  text: string;
  format: WriterOptions['format'];
  seconds?: number;
}

prepareZXingModule({
  overrides: {
    wasmBinary: new Uint8Array(readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm')))
      .buffer as ArrayBuffer,
  },
});

/** The code in black on white, as large as fits into the picture. */
async function frameOf({ text, format }: ShownCode) {
  const { symbol, error } = await writeBarcode(text, { format, scale: 1 });
  if (error) throw new Error(error);
  const scale = Math.floor(Math.min((WIDTH * 0.8) / symbol.width, (HEIGHT * 0.8) / symbol.height));
  const left = Math.floor((WIDTH - symbol.width * scale) / 2);
  const top = Math.floor((HEIGHT - symbol.height * scale) / 2);

  const light = Buffer.alloc(WIDTH * HEIGHT, 255);
  for (let y = 0; y < symbol.height * scale; y++) {
    for (let x = 0; x < symbol.width * scale; x++) {
      const dot = symbol.data[Math.floor(y / scale) * symbol.width + Math.floor(x / scale)] ?? 255;
      light[(top + y) * WIDTH + left + x] = dot;
    }
  }
  const colourless = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  return Buffer.concat([Buffer.from('FRAME\n'), light, colourless]);
}

/** Writes a film that Chromium can take for its camera: it shows each code for a while, then starts over. */
export async function writeCameraVideo(path: string, codes: readonly ShownCode[]) {
  const film = openSync(path, 'w');
  writeSync(film, `YUV4MPEG2 W${WIDTH} H${HEIGHT} F${FRAMES_A_SECOND}:1 Ip A1:1 C420jpeg\n`);
  for (const code of codes) {
    const frame = await frameOf(code);
    for (let n = 0; n < (code.seconds ?? 1) * FRAMES_A_SECOND; n++) writeSync(film, frame);
  }
  closeSync(film);
}

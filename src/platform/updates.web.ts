import type { Update } from './updates';

/** The browser loads the newest app by itself. */
export const findUpdate = async (): Promise<Update | null> => null;

export async function restartApp(save: () => void) {
  save();
  location.reload();
}

import * as Updates from 'expo-updates';

import { readyToRestart } from './systemAlert';

/** A newer script package, waiting at the update service. */
export interface Update {
  description: string;
  install: () => Promise<void>;
}

/** Asks the update service for a newer package. No answer means that there is none for now. */
export async function findUpdate(): Promise<Update | null> {
  if (!Updates.isEnabled) return null;
  const { isAvailable, manifest } = await Updates.checkForUpdateAsync();
  if (!isAvailable) return null;
  const metadata = manifest && 'metadata' in manifest ? (manifest.metadata as Record<string, unknown>) : {};
  return {
    description: typeof metadata.description === 'string' ? metadata.description : '',
    install: async () => void (await Updates.fetchUpdateAsync()),
  };
}

/** What isn't saved yet has to be, right before. */
export async function restartApp(save: () => void) {
  await readyToRestart();
  save();
  await Updates.reloadAsync();
}

import { isAuthStatus } from '@/data/AlreadyShownError';
import { authFailure, currentSession } from '@/data/authFailure';
import { rootRestClient } from '@/data/rest/clients';
import { answered } from '@/data/rest/restResult';
import { ServiceError } from '@/data/ServiceError';

/** Material that the store has, for repairs. */
export interface StoreInventoryItem {
  itemId: string;
  itemName?: string | null;
}

/** The service answers with the bare list. */
export async function getInventory(): Promise<readonly StoreInventoryItem[]> {
  const session = currentSession();
  const { status, data } = await answered(rootRestClient.get({ query: '/store/getInventory' }));
  if (isAuthStatus(status)) throw authFailure(status, session);
  if (!Array.isArray(data)) throw new ServiceError();
  return data as StoreInventoryItem[];
}

import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { DetailTFApi, UploadTFApi } from '../kinds/ownTransfers';
import { hasPhotos, type TransferOrder } from '../TransferOrder';

export const MOST_PHOTOS = 3;
export const WRONG_COUNT = 'Bạn cần chọn ít nhất 1 hình ảnh và tối đa 3 hình ảnh!';

export const isGoodCount = (photos: readonly unknown[]) => photos.length > 0 && photos.length <= MOST_PHOTOS;

async function orderNow({ transfer_id }: TransferOrder) {
  const order = await DetailTFApi({ id: transfer_id });
  if (!order) throw new ServiceError(`Không có dữ liệu về ${transfer_id}`);
  return order;
}

const holds = ({ images }: TransferOrder, photos: readonly string[]) =>
  images?.length === photos.length && photos.every((photo) => images.includes(photo));

function attach(orders: readonly TransferOrder[], photos: readonly string[], store_code: string) {
  const codes = orders.map(({ transfer_id }) => transfer_id);
  return sendOnce<unknown>({
    name: `photos of ${codes.join()}: ${photos.join()}`,
    send: () => UploadTFApi({ image_urls: photos, codes, store_code }),
    findDone: async () => {
      const now = await Promise.all(orders.map(orderNow));
      return now.every((order) => holds(order, photos)) ? now : null;
    },
  });
}

/**
 * The photos that an order has now, changed as the user has changed those that they saw. What a colleague has added
 * meanwhile stays, and what they took away stays away.
 */
export function changedPhotos<Photo>(
  now: readonly Photo[],
  { seen, wanted }: { seen: readonly Photo[]; wanted: readonly Photo[] },
) {
  const kept = now.filter((photo) => wanted.includes(photo) || !seen.includes(photo));
  const added = wanted.filter((photo) => !seen.includes(photo) && !now.includes(photo));
  return [...kept, ...added];
}

/** Gives an order the photos that are wanted in place of those that were seen. */
export async function changePhotos(seen: TransferOrder, wanted: readonly string[]): Promise<TransferOrder> {
  const now = await orderNow(seen);
  const photos = changedPhotos(now.images ?? [], { seen: seen.images ?? [], wanted });
  if (!isGoodCount(photos)) throw new ServiceError(WRONG_COUNT);
  if (!holds(now, photos)) await attach([seen], photos, seen.from ?? '');
  return { ...now, images: photos };
}

/** Gives several orders the same photos, and names those that a colleague has photographed meanwhile. */
export async function photographOrders(
  orders: readonly TransferOrder[],
  photos: readonly string[],
  store_code: string,
) {
  const now = await Promise.all(orders.map(orderNow));
  const taken = now.filter((order) => hasPhotos(order) && !holds(order, photos));
  const free = now.filter((order) => !hasPhotos(order));
  if (taken.length === now.length) throw new ServiceError(`Đã có ảnh từ trước: ${codesOf(taken)}`);
  if (free.length > 0) await attach(free, photos, store_code);
  return taken.length > 0 ? `Đã có ảnh từ trước nên được giữ nguyên: ${codesOf(taken)}` : null;
}

const codesOf = (orders: readonly TransferOrder[]) => orders.map(({ transfer_id }) => transfer_id).join(', ');

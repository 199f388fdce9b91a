import { changeOnce, type Change } from '@/data/once/changeOnce';
import { GoneError } from '@/data/once/GoneError';
import { isSame } from '@/data/once/isSame';
import { MovedOnError } from '@/data/once/MovedOnError';
import { newsOf } from '@/data/once/newsOf';
import { saysDone } from '@/data/once/saysDone';

import { DetailTFApi, UploadTFApi } from '../kinds/ownTransfers';
import { hasPhotos, type TransferOrder } from '../TransferOrder';

export const MOST_PHOTOS = 3;
export const WRONG_COUNT = 'Bạn cần chọn ít nhất 1 hình ảnh và tối đa 3 hình ảnh!';

export const isGoodCount = (photos: readonly unknown[]) => photos.length > 0 && photos.length <= MOST_PHOTOS;

export const transferNews = newsOf<TransferOrder>();

async function orderNow({ transfer_id }: TransferOrder) {
  const order = await DetailTFApi({ id: transfer_id });
  if (!order) throw new GoneError(`Không có dữ liệu về ${transfer_id}`);
  return order;
}

const codesOf = (orders: readonly TransferOrder[]) => orders.map(({ transfer_id }) => transfer_id);

/** What a colleague has done meanwhile is never undone, so nothing need still be as it was seen. */
const NOTHING: Pick<Change<unknown, unknown>, 'watch'> = { watch: () => null };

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
export function changePhotos(seen: TransferOrder, wanted: readonly string[]) {
  const photosFor = ({ images }: TransferOrder) =>
    changedPhotos(images ?? [], { seen: seen.images ?? [], wanted });
  return changeOnce<TransferOrder, TransferOrder>({
    ...NOTHING,
    name: `photos of transfer ${seen.transfer_id}`,
    content: wanted,
    look: () => orderNow(seen),
    seen,
    markOf: photosFor,
    isDone: ({ images }, photos) => isSame(images, photos),
    news: transferNews,
    async send(now) {
      const image_urls = photosFor(now);
      if (!isGoodCount(image_urls))
        throw new MovedOnError(now, `Ảnh của phiếu vừa được thay đổi ở nơi khác. ${WRONG_COUNT}`);
      const answer = await UploadTFApi({
        image_urls,
        codes: [seen.transfer_id],
        store_code: seen.from ?? '',
      });
      return saysDone(answer) && { ...now, images: image_urls };
    },
  });
}

/** Gives several orders the same photos, and names those that have others, or none after all. */
export async function photographOrders(
  seen: readonly TransferOrder[],
  photos: readonly string[],
  store_code: string,
) {
  // Some of these photos may have arrived with an earlier try.
  const isFree = ({ images }: TransferOrder) => (images ?? []).every((image) => photos.includes(image));
  const freeOf = (orders: readonly TransferOrder[]) => codesOf(orders.filter(isFree));
  const holdsThem = ({ images }: TransferOrder) => isSame(images, photos);
  let sent: readonly string[] = [];
  const now = await changeOnce<readonly TransferOrder[], readonly TransferOrder[], true>({
    ...NOTHING,
    name: `photos of transfers ${codesOf(seen).join()}`,
    content: photos,
    look: () => Promise.all(seen.map(orderNow)),
    seen,
    markOf: freeOf,
    isDone: (orders, free) =>
      orders.every((order) => holdsThem(order) || !(free as readonly string[]).includes(order.transfer_id)),
    news: { tell: () => transferNews.tell() },
    async send(orders) {
      const codes = freeOf(orders);
      if (codes.length === 0)
        throw new MovedOnError(orders, `Đã có ảnh từ trước: ${codesOf(orders).join(', ')}`);
      sent = codes;
      return saysDone(await UploadTFApi({ image_urls: photos, codes, store_code }));
    },
  });
  const passedOver = now ? codesOf(now.filter((order) => !hasPhotos(order))) : [];
  const taken = now
    ? codesOf(now.filter((order) => hasPhotos(order) && !holdsThem(order)))
    : codesOf(seen).filter((code) => !sent.includes(code));
  const notices = [
    passedOver.length > 0 && `Chưa thấy ảnh của: ${passedOver.join(', ')}. Vui lòng kiểm tra lại`,
    taken.length > 0 && `Đã có ảnh từ trước nên được giữ nguyên: ${taken.join(', ')}`,
  ];
  return notices.filter(Boolean).join('.\n') || null;
}

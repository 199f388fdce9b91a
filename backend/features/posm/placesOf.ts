import { perWorld, type World } from '../../world/createWorld';
import type { Store } from '../../world/stores';
import { campaignsOf, type Campaign } from './campaignsOf';

/** A place in a store where advertising material hangs, or may hang. */
export interface Place {
  id: number;
  store: Store;
  /** What its QR code says. The material has a code of its own. */
  code: string;
  materialCode: string;
  name: string;
  channel: { name_vi: string; name_en: string };
  width: number | null;
  height: number | null;
  image_url: string;
  images_actual: { image_url: string }[];
  campaign: Campaign | null;
  isStuck: boolean;
}

const channels = [
  { name_vi: 'Hộp đèn mặt tiền', name_en: 'Front light box', places: 3, size: [240, 120] },
  { name_vi: 'Kệ đầu dãy', name_en: 'End cap', places: 6, size: [60, 180] },
  { name_vi: 'Quầy thu ngân', name_en: 'Cash desk', places: 4, size: [40, 30] },
  { name_vi: 'Thẻ kệ', name_en: 'Shelf talker', places: 8, size: [30, 12] },
  { name_vi: 'Cửa kính', name_en: 'Glass door', places: 3, size: [80, 160] },
] as const;

/** The places of each store, made when somebody first asks for them. */
export const placesOf = perWorld((world: World) => {
  const running = campaignsOf(world).filter(({ status }) => status !== 3);
  const known = new Map<Store, Place[]>();

  function createPlaces(store: Store): Place[] {
    const all = channels.flatMap(({ places, ...channel }) =>
      Array.from({ length: places }, (_, index) => ({ ...channel, number: index + 1 })),
    );
    return all.map(({ size, number, ...channel }, index) => {
      const end = `${String(index + 1).padStart(2, '0')}`;
      const name = `${channel.name_vi} ${number}`;
      const campaign = index % 3 === 2 ? null : running[index % running.length]!;
      const isStuck = campaign !== null && index % 3 === 0;
      const isMeasured = index % 4 !== 1;
      return {
        id: store.db_id * 100 + index + 1,
        store,
        code: `${store.code}-VT${end}`,
        materialCode: `${store.code}-PM${end}`,
        name,
        channel,
        width: isMeasured ? size[0] : null,
        height: isMeasured ? size[1] : null,
        // The address of the picture store alone says that there is none.
        image_url: isMeasured ? world.picture(name) : `${world.url}/media/`,
        images_actual: isStuck ? [{ image_url: world.picture(`Đã dán ${number}`) }] : [],
        campaign,
        isStuck,
      };
    });
  }

  return (store: Store) => {
    const places = known.get(store) ?? createPlaces(store);
    known.set(store, places);
    return places;
  };
});

import type { Call } from '../../defineFeature';
import { defineFeature } from '../../defineFeature';
import { Refusal, Reply } from '../../replies';
import { drawPermit } from './drawPermit';
import { placesOf, type Place } from './placesOf';
import { ownStore, posmReply } from './posmReply';

interface Scan {
  store: string;
  code: string;
}

interface Sizes {
  id: string;
  width?: string;
  height?: string;
}

const isCount = (text: string) => /^[1-9]\d*$/.test(text);

/** Where advertising material hangs: the POSM service, and what the main service knows of the same places. */
export default defineFeature((world) => {
  const find = ({ store, code }: Scan, call: Call) =>
    placesOf(world)(ownStore(store, call)).find((place) => [place.code, place.materialCode].includes(code));

  const scanned = (place: Place, code: string) => ({
    type: code === place.code ? 0 : 1,
    Position: {
      id: place.id,
      name: place.name,
      channel: place.channel,
      width: place.width,
      height: place.height,
      image_url: place.image_url,
      images_actual: place.images_actual,
    },
    Campaign: place.campaign && { ...place.campaign, pivot: { posm_qr_status: Number(place.isStuck) } },
  });

  return {
    rest: {
      'GET /posm/mobile/POSM/:store/:code': posmReply((scan: Scan, call) => {
        const place = find(scan, call);
        return place && scanned(place, scan.code);
      }),

      'POST /posm/mobile/uploadPosmImage/:store/:code': posmReply((scan: Scan, call) => {
        const place = find(scan, call);
        if (!place) throw new Refusal('Không tìm thấy POSM');
        if (!place.campaign) throw new Refusal('Vị trí này chưa có chương trình');
        if (call.files.length === 0) throw new Refusal('Bạn chưa gửi ảnh');
        place.images_actual.push(...call.files.map(({ url }) => ({ image_url: url })));
        place.isStuck = true;
        return 'Uploaded';
      }),

      'POST /posm/mobile/position/uploadImage/:id': posmReply(({ id, width, height }: Sizes, call) => {
        const place = call.employee.stores.flatMap(placesOf(world)).find((other) => other.id === Number(id));
        if (!place) throw new Refusal('Không tìm thấy vị trí');
        if (![width, height].every((side) => side === undefined || isCount(side)))
          throw new Refusal('Kích thước không hợp lệ');
        if (width) place.width = Number(width);
        if (height) place.height = Number(height);
        const [photo] = call.files;
        if (photo) place.image_url = photo.url;
      }),
    },
    publicRest: {
      'GET /posm/permits/:name': ({ name }: { name: string }) =>
        new Reply(drawPermit(name), { 'Content-Type': 'application/pdf' }),
    },
  };
});

import type { Call } from '../../defineFeature';
import { defineFeature } from '../../defineFeature';
import { Refusal } from '../../replies';
import { campaignsOf, type Campaign } from '../posm/campaignsOf';
import { ownStore } from '../posm/posmReply';
import { codedPlacesOf, type CodedPlace } from './codedPlacesOf';

const HAS_CODE = 'Đã Dán QRCode';

/** What can be done with a place, as it stands. */
function permissionsOf({ hasCode, material, tracking, next }: CodedPlace) {
  const code = hasCode
    ? tracking
      ? []
      : ['removeMarketingPOSMStorePositionQRCode']
    : ['addMarketingPOSMStorePositionQRCode'];
  return [
    ...code,
    ...(material && tracking ? ['removeMarketingPOSM'] : []),
    ...(next || (material && !tracking) ? ['addMarketingPOSM'] : []),
  ];
}

function positionOf(coded: CodedPlace) {
  const { place, hasCode, material, tracking, next } = coded;
  return {
    db_id: place.id,
    name: place.name,
    code: place.code.toLowerCase(),
    vn_position_code: place.code,
    status: hasCode ? HAS_CODE : 'Chưa Dán QRCode',
    posm_status: tracking ? 'Đã dán' : 'Chưa có POSM',
    width: place.width,
    height: place.height,
    description: place.name,
    position_description: `${place.channel.name_vi}, in một mặt`,
    images: place.width ? [place.image_url] : [],
    apiPermissions: permissionsOf(coded),
    marketingPOSM: tracking && material,
    latestMarketingPOSM: tracking ? next : material,
    marketingPOSMTracking: tracking,
    store: place.store,
  };
}

const contractOf = ({ id, ...campaign }: Campaign, store: string, place: number) => ({
  AdsId: `QC${id}`,
  Status: campaign.status === 3 ? 'Closed' : 'Active',
  Ad_Type: ['LIGHTBOX', 'ENDCAP'][place],
  Ad_Type_Description: ['Hộp đèn mặt tiền', 'Kệ đầu dãy'][place],
  CustomerId: `KH${4000 + id}`,
  Store_ID: store,
  ManufacturerCode: `NSX${100 + (id % 7)}`,
  Brand: campaign.brands[0]!.name,
  CampaignCode: `CD${id}`,
  StandardFee: 12000000,
  Standard_Fee_Per_m2: 4000000,
  ActualFree: 10800000,
  Discount: 1200000,
  Total_Fee: 10800000,
  PaymentType: 'Chuyển khoản',
  FromDate: `${campaign.start_time}T08:00:00`,
  ToDate: `${campaign.end_time}T22:00:00`,
  IsStopped: Number(campaign.status === 3),
  MainSub: 'Main',
  TermLC: '30',
});

/** Places for advertising material as the main service keeps them, found by the code on the wall. */
export default defineFeature((world) => {
  /** Changes a place of the employee's own, if it allows that now. */
  const change =
    (permission: string, apply: (coded: CodedPlace, call: Call) => void) =>
    ({ position_id }: { position_id: number }, call: Call) => {
      const coded = call.employee.stores
        .flatMap(codedPlacesOf(world))
        .find(({ place }) => place.id === position_id);
      if (!coded) throw new Refusal('Không tìm thấy vị trí');
      if (!permissionsOf(coded).includes(permission))
        throw new Refusal('Vị trí này không còn ở trạng thái để thực hiện');
      apply(coded, call);
      return positionOf(coded);
    };

  const now = () => world.now().format('YYYY-MM-DD HH:mm:ss');

  return {
    query: {
      marketingPOSMQRCode({ qrcode, store_id }: { qrcode: string; store_id: number }, call) {
        const coded = codedPlacesOf(world)(ownStore(store_id, call)).find(({ place }) =>
          [place.code, place.materialCode].some((code) => code.toLowerCase() === qrcode),
        );
        if (!coded) return null;
        const isPlace = coded.place.code.toLowerCase() === qrcode;
        return { screen: isPlace ? 'posm' : 'image', position: positionOf(coded) };
      },

      advertising({ code }: { code: string }) {
        const campaign = campaignsOf(world).find(({ id }) => `QC${id}` === code);
        if (!campaign) return null;
        const contracts = campaign.brands.map((_, place) =>
          contractOf(campaign, world.stores[0]!.code, place),
        );
        return JSON.stringify(contracts.length > 1 ? contracts : contracts[0]);
      },
    },
    mutation: {
      addMarketingPOSMStorePositionQRCode: change('addMarketingPOSMStorePositionQRCode', (coded) => {
        coded.hasCode = true;
      }),
      removeMarketingPOSMStorePositionQRCode: change('removeMarketingPOSMStorePositionQRCode', (coded) => {
        coded.hasCode = false;
      }),
      addMarketingPOSM: change('addMarketingPOSM', (coded, { files, employee }) => {
        if (!coded.hasCode) throw new Refusal('Bạn cần dán QRCode trước');
        if (files.length === 0) throw new Refusal('Bạn chưa gửi ảnh');
        coded.material = coded.next ?? coded.material;
        coded.next = null;
        coded.tracking = { images: files.map(({ url }) => url), user: employee, created_at: now() };
      }),
      removeMarketingPOSM: change('removeMarketingPOSM', (coded) => {
        coded.tracking = null;
      }),

      createMarketingPOSM(
        { position_id, posm_name }: { position_id: number; posm_name: string },
        { employee, files }: Call,
      ) {
        const coded = employee.stores
          .flatMap(codedPlacesOf(world))
          .find(({ place }) => place.id === position_id);
        if (!coded) throw new Refusal('Không tìm thấy vị trí');
        if (coded.material) throw new Refusal('Đã có hình POSM');
        if (files.length === 0) throw new Refusal('Bạn chưa gửi ảnh');
        coded.material = {
          name: posm_name,
          vn_name: posm_name,
          images: files.map(({ url }) => url),
          start_time: now(),
          end_time: world.now().add(2, 'month').format('YYYY-MM-DD HH:mm:ss'),
          description: '',
          width: coded.place.width,
          height: coded.place.height,
        };
        return positionOf(coded);
      },
    },
  };
});

import { perWorld } from '../../world/createWorld';

const TIME = 'YYYY-MM-DD HH:mm:ss';

const events = [
  {
    name: 'Vòng quay sức khoẻ',
    gifts: {
      BINH_NUOC: 'Bình nước giữ nhiệt 500 ml',
      MAY_DO: 'Máy đo huyết áp điện tử',
      O_DU: 'Ô gấp hai lớp',
    },
  },
  {
    name: 'Tri ân khách hàng thân thiết',
    gifts: {
      VOUCHER_100: 'Phiếu mua hàng 100.000đ',
      TUI_VAI: 'Túi vải canvas',
      HOP_THUOC: 'Hộp chia thuốc 7 ngày',
    },
  },
  {
    name: 'Mẹ và bé khoẻ mỗi ngày',
    gifts: { KHAN_SUA: 'Bộ 5 khăn sữa', NHIET_KE: 'Nhiệt kế hồng ngoại' },
  },
];

interface Win {
  campaignId: number;
  stringGift: string;
  phoneNumber: string;
  received: { storeId: number; time: string } | null;
}

/** The events that customers win prizes in, and who has won what. */
export const prizesOf = perWorld((world) => {
  const created_at = world.now().subtract(20, 'day').format(TIME);
  const campaigns = events.map(({ name, gifts }) => ({
    ...world.newId('EventCampaign'),
    name,
    status: 1,
    gifts: Object.entries(gifts).map(([stringGift, description]) => ({
      eventName: name,
      stringGift,
      description,
      created_at,
      updated_at: created_at,
    })),
  }));
  // 0903000001 has won the first gift of the first campaign, 0903000002 its second, and so on.
  const wins = campaigns
    .flatMap(({ db_id, gifts }) => gifts.map(({ stringGift }) => ({ campaignId: db_id, stringGift })))
    .map((gift, index): Win => ({ ...gift, phoneNumber: `090300000${index + 1}`, received: null }));
  return { campaigns, wins };
});

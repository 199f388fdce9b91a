import dayjs from 'dayjs';

import { defineFeature } from '../../defineFeature';
import { Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import { prizesOf } from './prizesOf';

interface Prize {
  campaignId: number;
  stringGift: string;
  phoneNumber: string;
}

export default defineFeature((world) => {
  const { campaigns, wins } = prizesOf(world);

  function winOf({ campaignId, stringGift, phoneNumber }: Prize, storeId: number, employee: Employee) {
    if (!/^0\d{9}$/.test(phoneNumber)) throw new Refusal('Số điện thoại không hợp lệ');
    if (!employee.stores.some(({ db_id }) => db_id === storeId)) {
      throw new Refusal('Bạn không làm việc tại cửa hàng này');
    }
    const campaign = campaigns.find(({ db_id }) => db_id === campaignId);
    if (!campaign?.gifts.some((gift) => gift.stringGift === stringGift)) {
      throw new Refusal('Quà này không thuộc chương trình đã chọn');
    }
    return wins.find(
      (win) =>
        win.campaignId === campaignId && win.stringGift === stringGift && win.phoneNumber === phoneNumber,
    );
  }

  return {
    query: {
      eventCampaign: () => campaigns,
      campaignMerge: ({ campaignId }: { campaignId: number }) =>
        campaigns.find(({ db_id }) => db_id === campaignId)?.gifts ?? [],
      verifyUserGift: ({ store_id, ...prize }: Prize & { store_id: number }, { employee }) =>
        winOf(prize, store_id, employee) !== undefined,
    },
    mutation: {
      eventUserReceivingGift({ storeId, ...prize }: Prize & { storeId: number }, { employee }) {
        const win = winOf(prize, storeId, employee);
        if (!win) return false;
        if (win.received) {
          const time = dayjs(win.received.time).format('HH:mm DD/MM/YYYY');
          throw new Refusal(`Quà này đã được trao cho khách lúc ${time}`);
        }
        win.received = { storeId, time: world.now().format('YYYY-MM-DDTHH:mm:ss') };
        return true;
      },
    },
  };
});

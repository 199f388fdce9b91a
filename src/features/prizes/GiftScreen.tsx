import { useState } from 'react';

import type { GiftGraphqlListEventCampaignQuery } from '@/__generated__/GiftGraphqlListEventCampaignQuery.graphql';
import type { GiftGraphqlListGiftQuery } from '@/__generated__/GiftGraphqlListGiftQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { PhoneField } from '@/components/inputs/PhoneField';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { useOwnStore } from '@/components/stores/useOwnStore';
import { Colors } from '@/config/theme/Colors';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';

import { handOverPrize, hasWonPrize, mayBeHandedOver, type Prize } from './handOverPrize';
import { campaignsQuery, giftsQuery, type Campaign, type Gift } from './prizeChoices';

const WON = 'Khách hàng này được trúng thưởng';
const NOTHING_WON = 'Không có thông tin giải thưởng về khách hàng này';
const MAY_BE_DONE = 'Lần trước bị mất kết nối, nên quà này có thể đã được ghi nhận là đã trao cho khách.';

/** Hands a prize that was won in an event to the customer at the counter. */
export function GiftScreen() {
  const [phone, setPhone] = useState('');
  const [campaign, setCampaign] = useState<Campaign | null>(null);
  const [gift, setGift] = useState<Gift | null>(null);
  const campaigns = useGraphQuery<GiftGraphqlListEventCampaignQuery>(campaignsQuery, {}, { force: true });
  const gifts = useGraphQuery<GiftGraphqlListGiftQuery>(
    giftsQuery,
    { campaignId: campaign?.db_id ?? 0 },
    { force: true, skip: !campaign },
  );
  const ownStore = useOwnStore();
  const submit = useSubmit();
  const { ask, tell } = useOverlay();

  const isReady = Boolean(phone && campaign && gift);

  function choose(chosen: Campaign | null) {
    setCampaign(chosen);
    setGift(null);
    if (chosen) gifts.reload();
  }

  function prizeToSend(): Prize | null {
    const store = ownStore();
    if (!store || !campaign || !gift) return null;
    return {
      campaignId: campaign.db_id,
      stringGift: gift.stringGift,
      phoneNumber: phone,
      storeId: store.db_id,
    };
  }

  function checkPrize() {
    const prize = prizeToSend();
    if (!prize) return;
    void submit({
      send: () => hasWonPrize(prize),
      onSent(hasWon) {
        // Having won doesn't tell whether the prize is still there.
        const won = mayBeHandedOver(prize) ? `${WON}. ${MAY_BE_DONE}` : WON;
        tell({ message: hasWon ? won : NOTHING_WON });
      },
    });
  }

  function handOver() {
    const prize = prizeToSend();
    if (!prize) return;
    const send = () =>
      void submit({
        send: () => handOverPrize(prize),
        onSent: (isReceived) => tell({ message: isReceived ? 'Đổi quà thành công' : NOTHING_WON }),
      });
    if (!mayBeHandedOver(prize)) return send();
    ask({
      message: `${MAY_BE_DONE} Bạn vẫn muốn đổi quà lần nữa?`,
      yes: 'Đổi quà',
      suggests: 'no',
      onYes: send,
    });
  }

  return (
    <BarFrame
      title="Đổi quà"
      rightView={
        <IconButton
          materialIcon="filter-remove"
          label="Xoá thông tin đã nhập"
          color={Colors.white}
          onPress={() => {
            setPhone('');
            choose(null);
          }}
        />
      }
    >
      <ScrollBody>
        <PhoneField
          title="Số điện thoại khách hàng"
          value={phone}
          onChangeText={setPhone}
          maxLength={20}
          inputProps={{ placeholder: 'Nhập sđt...', returnKeyType: 'done' }}
        />
        <ChoiceField
          title="Chương trình"
          placeholder="Chọn campaign..."
          source={listOfQuery(campaigns, campaigns.data?.eventCampaign, ({ db_id }) => db_id)}
          labelOf={({ name }) => name}
          value={campaign}
          disabled={!phone}
          onChange={choose}
        />
        <ChoiceField
          title="Quà"
          placeholder="Chọn quà..."
          source={listOfQuery(gifts, gifts.data?.campaignMerge, ({ stringGift }) => stringGift)}
          labelOf={({ description }) => description}
          value={gift}
          disabled={!phone || !campaign}
          onChange={setGift}
        />
      </ScrollBody>
      <FootBar>
        <Button outlined text="Kiểm tra" disabled={!isReady} onPress={checkPrize} />
        <Button text="Đổi quà" disabled={!isReady} onPress={handOver} />
      </FootBar>
    </BarFrame>
  );
}

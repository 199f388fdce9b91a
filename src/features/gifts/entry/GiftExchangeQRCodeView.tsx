import { graphql } from 'relay-runtime';

import type { GiftExchangeTabScreenQuery } from '@/__generated__/GiftExchangeTabScreenQuery.graphql';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { useRounds } from '@/components/utils/useRounds';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { runOperation } from '@/data/graphql/runOperation';
import { messageOf } from '@/data/ServiceError';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

const query = graphql`
  query GiftExchangeTabScreenQuery($card_number: String!) {
    marketingCustomerStamp(card_number: $card_number) {
      ...CustomerStampFields @relay(mask: false)
    }
  }
`;

interface Props {
  /** A gift was handed out on a screen that was opened from here. */
  onExchanged: () => void;
}

/** Finds a customer by the code on a card or phone, or opens the search by phone number. */
export function GiftExchangeQRCodeView({ onExchanged }: Props) {
  const dispatch = useAppDispatch();
  const { busy, tell } = useOverlay();
  const whenOnTop = useWhenOnTop();
  const beginRound = useRounds();
  const say = (message: string) => tell({ message, button: 'Đồng ý' });

  async function lookUp(card_number: string) {
    const isLatest = beginRound();
    try {
      const { marketingCustomerStamp } = await busy(
        runOperation<GiftExchangeTabScreenQuery>(query, { card_number }),
      );
      if (!isLatest()) return;
      if (!marketingCustomerStamp) return say('Khách hàng không hợp lệ');
      whenOnTop(() =>
        dispatch(
          actions.navGiftExchangeDetailScreen({ marketingCustomerStamp, onRefreshSearch: onExchanged }),
        ),
      );
    } catch (error) {
      if (isLatest() && !isAlreadyShown(error)) say(`Api lỗi: ${messageOf(error)}`);
    }
  }

  return (
    <ScannerFrame
      hint="Hướng camera vào mã vạch hoặc QR code sđt để tiến hành tìm kiếm khách hàng"
      placeholder="Nhập số điện thoại khách hàng…"
      onSearch={() => dispatch(actions.navGiftExchangeSearchResultScreen({ onExchanged }))}
      onCode={lookUp}
      onBlankCode={() => say('QRcode không đúng')}
    />
  );
}

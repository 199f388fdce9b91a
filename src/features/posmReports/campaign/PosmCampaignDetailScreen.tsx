/*
 * Shows one campaign from the navigation params and lets the store confirm that its posters have
 * come. The green button goes through useSubmit, which gets `send` and what to do after a success
 * or a failure; `send` calls receivePosters for this store and campaign. A local flag, started
 * from the campaign's receiving_status, drives both the fact's text and the button's disabled
 * state. The other button opens the campaign's places with the same item.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { Facts } from '@/components/details/Facts';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { Colors } from '@/config/theme/Colors';
import { isRefusal } from '@/data/NoAnswerError';
import { MovedOnError } from '@/data/once/MovedOnError';
import { ServiceError } from '@/data/ServiceError';
import { PictureBox } from '@/features/posm/shared/PictureBox';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { periodOf } from '../campaignDays';
import type { BookedCampaign, PosmReportCampaign } from '../reportApi';
import { StoreHeading } from '../StoreHeading';
import { campaignStatusText } from './campaignStatusText';
import { receivePosters } from './receivePosters';

export interface PosmCampaignParams {
  item: PosmReportCampaign;
  /** Called when the posters have come, or may have. */
  onRefresh?: () => void;
}

/**
 * Null brands give an empty text; brands 'A' and 'B' give 'A, B'.
 */
const namesOf = (brands: BookedCampaign['brands']) => (brands ?? []).map(({ name }) => name).join(', ');

/** The service's reason says nothing to a store. */
const inOwnWords = (error: unknown) => {
  // A MovedOnError passes unchanged, since onFailed below knows it by its class. Errors that are
  // no refusals pass as well, so they are not presented as the service's no. Throwing keeps the
  // promise rejected; a returned error would count as a result.
  throw isRefusal(error) && !(error instanceof MovedOnError)
    ? new ServiceError('Không thể nhận poster')
    : error;
};

/** One campaign in the store that it was opened for, whose posters are confirmed here. */
export function PosmCampaignDetailScreen() {
  const { item, onRefresh } = useRoute<'PosmCampaignDetailScreen'>().params;
  const store = useOpenedStore();
  // Null, undefined and 0 all start as not received. The params are read for this on the first
  // render only.
  const [hasPosters, setHasPosters] = useState(Boolean(item.receiving_status));
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();
  const submit = useSubmit();

  function send() {
    // Without a store there is no id to send, so the employee gets a message and no promise is
    // returned.
    if (!store) return void tell({ message: 'Vui lòng cập nhật cửa hàng' });
    // The caller's refresh is optional and is called without the news itself.
    return receivePosters(
      { store_id: store.db_id, campaign_id: item.id },
      { tell: () => onRefresh?.() },
    ).catch(inOwnWords);
  }

  const receive = () =>
    void submit({
      send,
      notice: 'Bạn đã cập nhật thành công',
      failure: { fallback: 'Không thể nhận poster' },
      // Set by hand, because `item` comes from the params and keeps its old receiving_status.
      onSent: () => setHasPosters(true),
      // Here the posters turned out to be confirmed before, so the button closes as after a
      // success. Any other failure leaves it open for another try.
      onFailed: (error) => error instanceof MovedOnError && setHasPosters(true),
    });

  return (
    <BarFrame title={item.name ?? ''}>
      <StoreHeading store={store} />
      <ScrollBody>
        <PictureBox
          images={item.images_campaign?.map(({ image_url }) => image_url)}
          emptyText="Campaign chưa có hình ảnh"
        />
        <Card>
          <Facts
            facts={[
              ['Giấy phép quảng cáo', item.advertising_license],
              ['Hiệu lưc giấy phép', periodOf(item.license_start_time, item.license_end_time)],
              ['Công ty', item.company?.name],
              ['Nhãn hàng', namesOf(item.brands)],
              ['Thời gian chương trình', periodOf(item.start_time, item.end_time)],
              ['Đã nhận poster', hasPosters ? 'Đã nhận' : 'Chưa nhận'],
              ...(item.status ? [['Trạng thái', campaignStatusText(item.status)] as const] : []),
            ]}
          />
        </Card>
      </ScrollBody>
      <FootBar>
        <Button text="Đã nhận poster " color={Colors.green} disabled={hasPosters} onPress={receive} />
        <Button
          text="Xem chi tiết"
          onPress={() =>
            dispatch(actions.navChangeScreen({ screenName: 'POSM_CAMPAIN_REPORT_SCREEN', item }))
          }
        />
      </FootBar>
    </BarFrame>
  );
}

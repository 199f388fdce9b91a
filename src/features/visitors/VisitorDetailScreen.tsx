import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { Facts } from '@/components/details/Facts';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { PhotoSlides } from '@/components/media/PhotoSlides';
import { useLatest } from '@/data/once/useLatest';
import { GUIDE_VISITOR } from '@/features/help/shared/guides/GUIDE_VISITOR';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';

import { checkOut } from './checkOut';
import { timeText, visitorNews, type Visitor } from './visitors';

export interface VisitorDetailParams {
  data: Visitor;
}

/** One visitor, who is checked out here. */
export function VisitorDetailScreen() {
  const { params } = useRoute<'VISITOR_DETAIL_SCREEN'>();
  const data = useLatest(visitorNews, params.data, 'db_id');
  const submit = useSubmit();

  const leave = () =>
    submit({
      send: () => checkOut(data),
      notice: 'Cập nhật thành công',
      failure: { fallback: 'Cập nhật thất bại' },
    });

  const facts = [
    ['Họ tên', data.name],
    ['Thời gian vào', timeText(data.checked_in_time)],
    ['Thời gian ra', timeText(data.checked_out_time)],
    ['Công ty', data.company],
    ['Người cần gặp', data.contact_person],
    ['Khu vực', data.place],
    ['Đồ vật mang vào', data.instrument_name],
    ['Số CMND', data.identity_number],
  ] as const;

  return (
    <BarFrame title="Chi tiết khách" guide={GUIDE_VISITOR}>
      <ScrollBody>
        <Card>
          <PhotoSlides images={data.images} />
          <Facts isKnownOnly facts={facts} />
        </Card>
      </ScrollBody>
      {data.checked_out_time ? null : (
        <FootBar>
          <Button text="Check out" onPress={() => void leave()} />
        </FootBar>
      )}
    </BarFrame>
  );
}

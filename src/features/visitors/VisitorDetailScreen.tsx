import dayjs from 'dayjs';
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { Facts } from '@/components/details/Facts';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { PhotoSlides } from '@/components/media/PhotoSlides';
import { GUIDE_VISITOR } from '@/features/help/shared/guides/GUIDE_VISITOR';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';

import { checkOut } from './checkOut';
import type { Visitor } from './visitors';

export interface VisitorDetailParams {
  data: Visitor;
  /** Shows the list behind as it is now. */
  onRefresh?: () => void;
}

const timeText = (time: string | null | undefined) => time && dayjs(time).format('DD/MM/YYYY, HH:mm');

/** One visitor, who is checked out here. */
export function VisitorDetailScreen() {
  const { data, onRefresh } = useRoute<'VISITOR_DETAIL_SCREEN'>().params;
  const [exit, setExit] = useState(data.checked_out_time);
  const { notice, tell } = useOverlay();
  const submit = useSubmit();

  const leave = () =>
    submit({
      send: () => checkOut(data.db_id),
      onSent: ({ exit: recorded, isRecordedBefore }) => {
        setExit(recorded);
        onRefresh?.();
        if (isRecordedBefore) tell({ message: `Khách đã được ghi nhận ra về lúc ${timeText(recorded)}` });
        else notice('Cập nhật thành công');
      },
      failure: { fallback: 'Cập nhật thất bại' },
    });

  const facts = [
    ['Họ tên', data.name],
    ['Thời gian vào', timeText(data.checked_in_time)],
    ['Thời gian ra', timeText(exit)],
    ['Công ty', data.company],
    ['Người cần gặp', data.contact_person],
    ['Khu vực', data.place],
    ['Đồ vật mang vào', data.instrument_name],
    ['Số CMND', data.identity_number],
  ] as const;

  return (
    <BarFrame title="Chi tiết khách" guide={GUIDE_VISITOR}>
      <ScrollBody>
        <Card style={{ marginHorizontal: 0 }}>
          <PhotoSlides images={data.images} />
          <Facts isKnownOnly facts={facts} />
        </Card>
      </ScrollBody>
      {exit ? null : (
        <FootBar>
          <Button text="Check out" onPress={() => void leave()} />
        </FootBar>
      )}
    </BarFrame>
  );
}

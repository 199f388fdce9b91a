import { PhotoTiles } from '@/components/media/PhotoTiles';
import { SpokenText } from '@/components/SpokenText';
import { VERIFIED, VERIFYING } from '@/config/leaveStatus';

import type { SeenRequest } from '../actions/leaveActions';

const reasons: Partial<Record<number, string>> = {
  [VERIFYING]:
    'Những ảnh này đã được gửi và đang chờ xác thực. Nếu còn thiếu trang, bạn nhờ quản lý từ chối ảnh, rồi gửi lại đủ các trang.',
  [VERIFIED]: 'Đơn đã được xác thực với những ảnh này, nên không cần gửi thêm.',
};

/** What a request has of a certificate, and why no more photos can be sent. */
export const ClosedCertificate = ({ images, db_verify_status }: SeenRequest) => (
  <>
    <PhotoTiles isGrid images={images ?? []} />
    <SpokenText role="status">
      {reasons[db_verify_status ?? 0] ?? 'Đơn này không còn nhận ảnh xác thực.'}
    </SpokenText>
  </>
);

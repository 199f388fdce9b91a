import { LocationFailure } from '@/platform/LocationFailure';

import { reportFault } from '../reportFault';

/** Phones ask but once or twice. Who allowed an approximate position alone has no idea that anything is missing. */
const WAY_OUT = 'Vào cài đặt của máy để cho phép vị trí chính xác.';

const texts: Record<string, { title: string; message: string }> = {
  denied: { title: 'Cấp quyền', message: `Bạn đã từ chối cấp quyền sử dụng GPS. ${WAY_OUT}` },
  nowhere: { title: 'GPS - Vị trí không đúng', message: 'Không thể xác định được vị trí của bạn.' },
  1: {
    title: 'GPS - Quyền truy cập',
    message: `Thiết bị của bạn chưa cung cấp quyền truy cập. ${WAY_OUT}`,
  },
  2: { title: 'GPS - Không khả dụng', message: 'Không thể xác định vị trí' },
  3: { title: 'GPS - Timeout', message: 'Yêu cầu của bạn đã hết thời gian xử lý. Vui lòng thử lại' },
  4: {
    title: 'GPS - Lỗi dịch vụ',
    message: 'Phiên bản Google Play hiện tại của bạn đã cũ hoặc không hỗ trợ dịch vụ này.',
  },
  5: {
    title: 'Cài đặt không phù hợp',
    message: 'Location service is not enabled or location mode is not appropriate for the current request',
  },
};

/** What to tell the employee when there is no position. */
export function errorLocation(error: unknown): { title: string; message: string } {
  reportFault(error);
  const { code, message } = error instanceof LocationFailure ? error : new LocationFailure(2);
  return texts[code] ?? { title: `Lỗi GPS - ${code}`, message };
}

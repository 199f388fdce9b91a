import type { OverlayRequest } from '@/store/app/appSlice';

const dialogs = {
  401: { message: 'Phiên làm việc hết hạn\n Vui lòng đăng nhập lại', button: 'Đăng nhập' },
  403: { message: 'Bạn không có quyền thực hiện chức năng này', button: 'Đồng ý' },
} as const;

/** The overlay for an ended session (401) or a missing permission (403). */
export const sessionDialog = (status: 401 | 403): OverlayRequest => ({
  showLoading: true,
  error: {
    message: dialogs[status].message,
    buttons: [{ text: dialogs[status].button, status }],
  },
});

export const TASK_MOVED_ON =
  'Công việc này vừa được người khác cập nhật. Vui lòng xem lại ảnh trước khi gửi.';

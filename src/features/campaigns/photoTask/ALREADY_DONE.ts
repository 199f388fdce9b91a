export const ALREADY_DONE = 'Công việc này vừa được người khác cập nhật. Vui lòng xem lại ảnh trước khi gửi.';

export const RECORDED_OTHERWISE =
  'Lượt này đã được ghi nhận với nội dung khác, từ một máy khác hoặc từ lần gửi trước. Để gửi những gì bạn ghi ở máy này thành một lượt mới, hãy chạm nút bút chì rồi "Tiếp tục" tại cửa hàng đó.';

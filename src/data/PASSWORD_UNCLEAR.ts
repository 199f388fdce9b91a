/** What to say when the answer to a password change got lost. */
export const PASSWORD_UNCLEAR =
  'Mất kết nối nên chưa rõ mật khẩu đã đổi hay chưa. Nếu mật khẩu cũ không còn đúng, hãy dùng mật khẩu mới.';

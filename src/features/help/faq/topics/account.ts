import type { FaqItem } from '../FaqItem';

export const account: FaqItem = {
  name: 'Đăng nhập, mật khẩu và hồ sơ',
  questions: [
    {
      name: 'Đăng nhập trên điện thoại mới thế nào?',
      detail: `<ol>
        <li>Bật định vị của điện thoại, rồi mở ứng dụng.</li>
        <li>Chạm <b>ĐĂNG NHẬP BẰNG ĐỊA CHỈ EMAIL</b>.</li>
        <li>Nhập email công ty và mật khẩu của bạn.</li>
      </ol>
      <p>Đồng nghiệp mới chưa có tài khoản thì liên hệ bộ phận IT để được cấp.</p>`,
    },
    {
      name: 'Tôi quên mật khẩu thì phải làm gì?',
      detail: `<p>Bạn gọi bộ phận Hỗ trợ ở cuối trang này để được giúp đặt lại. Ứng dụng chỉ đổi được mật khẩu khi bạn còn nhớ mật khẩu cũ.</p>`,
    },
    {
      name: 'Đổi mật khẩu ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm nút ba gạch ở góc trên bên trái.</li>
        <li>Chạm <b>Đổi mật khẩu</b>.</li>
        <li>Nhập mật khẩu hiện tại, rồi nhập mật khẩu mới hai lần.</li>
        <li>Chạm <b>Lưu thay đổi</b>, rồi <b>Đồng ý</b>.</li>
      </ol>`,
    },
    {
      name: 'Vì sao tôi phải đăng nhập lại?',
      detail: `<p>Mỗi lần đăng nhập chỉ có hiệu lực trong một thời gian, để người khác không dùng được tài khoản của bạn.</p>
      <p>Khi ứng dụng báo <b>Phiên làm việc hết hạn</b>, bạn chạm <b>Đăng nhập</b> và đăng nhập như mọi khi.</p>`,
    },
    {
      name: 'Đổi ảnh đại diện ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm nút ba gạch ở góc trên bên trái.</li>
        <li>Chạm <b>Thông tin cá nhân</b>.</li>
        <li>Chạm hình máy ảnh cạnh ảnh của bạn, rồi chụp hoặc chọn ảnh mới.</li>
      </ol>`,
    },
    {
      name: 'Xem hợp đồng và giấy tờ của tôi ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm nút ba gạch ở góc trên bên trái.</li>
        <li>Chạm <b>Hồ sơ nhân viên</b>.</li>
        <li>Chạm một tài liệu để mở.</li>
      </ol>`,
    },
  ],
};

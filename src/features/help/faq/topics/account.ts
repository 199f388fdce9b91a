import type { FaqItem } from '../FaqItem';

export const account: FaqItem = {
  name: 'Đăng nhập, mật khẩu và hồ sơ',
  questions: [
    {
      name: 'Đăng nhập trên điện thoại mới thế nào?',
      detail: `<ol>
        <li>Bật định vị của điện thoại, rồi mở ứng dụng.</li>
        <li>Chạm <b>ĐĂNG NHẬP BẰNG ĐỊA CHỈ EMAIL</b>.</li>
        <li>Nhập email công ty và mật khẩu của email đó.</li>
        <li>Khi đã đến cửa hàng, chạm <b>CẬP NHẬT</b> ở đầu trang chủ để chọn cửa hàng của bạn.</li>
      </ol>
      <p>Đồng nghiệp mới chưa có tài khoản thì liên hệ bộ phận IT để được cấp.</p>`,
    },
    {
      name: 'Tôi quên mật khẩu thì phải làm gì?',
      detail: `<p>Bạn đăng nhập bằng email công ty, nên đó là mật khẩu của email này. Ứng dụng không đặt lại được: bạn gọi bộ phận Hỗ trợ ở cuối trang để được giúp.</p>
      <p>Mục <b>Đổi mật khẩu</b> trong ứng dụng là của một mật khẩu khác.</p>`,
    },
    {
      name: 'Đổi mật khẩu ở đâu?',
      questions: [
        {
          name: 'Mật khẩu email công ty, dùng để đăng nhập',
          detail: `<p>Mật khẩu này không đổi được trong ứng dụng. Bạn liên hệ bộ phận IT để đổi, rồi đăng nhập bằng mật khẩu mới.</p>`,
        },
        {
          name: 'Mật khẩu của tài khoản ứng dụng, đi cùng mã nhân viên',
          detail: `<ol>
            <li>Ở trang chủ, chạm nút ba gạch ở góc trên bên trái.</li>
            <li>Chạm <b>Đổi mật khẩu</b>.</li>
            <li>Nhập mật khẩu hiện tại của tài khoản ứng dụng, rồi nhập mật khẩu mới hai lần.</li>
            <li>Chạm <b>Lưu thay đổi</b>, rồi <b>Đồng ý</b>.</li>
          </ol>
          <p>Mật khẩu email công ty vẫn như cũ: bạn đăng nhập như mọi khi.</p>`,
        },
      ],
    },
    {
      name: 'Vì sao tôi phải đăng nhập lại?',
      detail: `<p>Mỗi lần đăng nhập chỉ có hiệu lực trong một thời gian, để người khác không dùng được tài khoản của bạn.</p>
      <p>Khi ứng dụng báo <b>Phiên làm việc hết hạn</b>, bạn chạm <b>Đăng nhập</b> và đăng nhập như mọi khi. Nội dung bạn đang nhập dở vẫn còn đó.</p>`,
    },
    {
      name: 'Đăng xuất để đồng nghiệp dùng chung máy thế nào?',
      detail: `<ol>
        <li>Ở trang chủ, chạm nút ba gạch ở góc trên bên trái.</li>
        <li>Chạm <b>Thoát</b>, rồi <b>Có</b>.</li>
      </ol>
      <p>Lượt kiểm tra làm dở và mã tote bạn chưa gửi không mất: chúng chờ trên máy đến khi bạn đăng nhập lại. Đồng nghiệp không thấy chúng.</p>`,
    },
    {
      name: 'Đổi ảnh đại diện ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm nút ba gạch ở góc trên bên trái.</li>
        <li>Chạm <b>Thông tin cá nhân</b>.</li>
        <li>Chạm nút máy ảnh cạnh ảnh của bạn, rồi chụp hoặc chọn ảnh mới.</li>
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

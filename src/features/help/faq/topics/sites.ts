import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const sites: FaqItem = {
  name: 'Giới thiệu mặt bằng',
  questions: [
    {
      name: 'Vì sao tôi chưa gửi được mặt bằng?',
      detail: `<p>Nút <b>Gửi thông tin</b> còn mờ khi một mục có dấu sao đỏ còn trống, hoặc một con số chưa đúng. Số lẻ viết được cả hai cách: <b>7,5</b> hay <b>7.5</b>.</p>`,
    },
    {
      name: 'Vì sao nút trên bản đồ có màu xám?',
      detail: `<p>Bạn chưa chọn vị trí. Bản đồ chỉ mở ở nơi bạn đang đứng. Kéo bản đồ để mũi nhọn chỉ đúng mặt bằng, hoặc tìm địa chỉ ở ô phía trên.</p>`,
      images: [{ url: pictureAddress('sites/create/step_23'), des: 'Mũi nhọn chỉ vào mặt bằng' }],
    },
    {
      name: 'Tôi đã chọn vị trí, vì sao lại mất?',
      detail: `<p>Vị trí thuộc về khu vực bạn đã chọn. Khi bạn đổi tỉnh, quận hoặc phường, hãy chọn lại vị trí trên bản đồ.</p>`,
    },
    {
      name: 'Đang gửi mặt bằng thì mất mạng. Gửi lại có bị trùng không?',
      detail: `<p>Không. Trang vẫn giữ thông tin và ảnh của bạn. Khi bạn gửi lại, ứng dụng hỏi hệ thống trước, nên mặt bằng chỉ được tạo một lần.</p>`,
    },
    {
      name: 'Tôi thay ảnh của mặt bằng đã gửi được không?',
      detail: `<p>Không. Khi sửa, bạn đổi được thông tin và vị trí, còn ảnh thì giữ nguyên.</p>`,
    },
    {
      name: 'Tôi xem tiền thưởng và kết quả ở đâu?',
      detail: `<p>Tổng số tiền dự kiến nằm ở đầu trang <b>Giới thiệu mặt bằng</b>. Trạng thái và mức thưởng của từng mặt bằng nằm trong <b>Danh sách</b>.</p>`,
      images: [{ url: pictureAddress('sites/list/step_13'), des: 'Danh sách mặt bằng đã giới thiệu' }],
    },
  ],
};

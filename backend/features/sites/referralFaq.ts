/** What employees ask before they propose premises; the answers are HTML. */
export const referralFaq = [
  {
    title: 'Mặt bằng như thế nào thì phù hợp?',
    body: '<p>Mặt bằng phù hợp để mở cửa hàng thường có:</p><ul><li>Chiều ngang từ <b>5 m</b>, diện tích từ <b>60 m²</b>.</li><li>Mặt tiền đường, có chỗ để xe cho khách.</li><li>Gần khu dân cư, chợ, trường học hoặc bệnh viện.</li></ul>',
  },
  {
    title: 'Khi nào tôi nhận được tiền thưởng?',
    body: '<p>Tiền thưởng được trả cùng kỳ lương kế tiếp sau khi mặt bằng <b>đã ký hợp đồng thuê</b>.</p><p>Mặt bằng bị từ chối không có thưởng.</p>',
  },
  {
    title: 'Vì sao nên ghi tên chủ nhà?',
    body: '<p>Có đủ tên và số điện thoại, bộ phận phát triển liên hệ được ngay. Mức thưởng khi đó là <b>10 triệu đồng</b> thay vì 5 triệu.</p>',
  },
  {
    title: 'Hai người cùng giới thiệu một mặt bằng thì sao?',
    body: '<p>Thưởng thuộc về người <b>gửi trước</b>. Người gửi sau sẽ thấy mặt bằng của mình chuyển sang "Từ chối".</p>',
  },
];

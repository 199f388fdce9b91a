/**
 * Holds the wording of the criteria, grouped by category, for each kind of check. Several kinds
 * reuse the shop categories, so a change there reaches store, asm and, for one category, asp. The
 * order matters, because createQuestions numbers the categories by position and gives out question
 * ids in sequence.
 */
const shop = {
  'Vệ sinh': [
    'Sàn nhà, quầy và kệ sạch, không bụi',
    'Cửa kính và bảng hiệu sạch',
    'Khu vực kho gọn gàng, có lối đi',
  ],
  'Trưng bày': [
    'Hàng đúng vị trí theo sơ đồ',
    'Mỗi sản phẩm có bảng giá đúng và rõ',
    'Không có khoảng trống trên kệ chính',
  ],
  'Chuyên môn': [
    'Thuốc kê đơn để riêng và có đơn lưu',
    'Tủ mát từ 2 đến 8 độ, có ghi nhiệt độ hằng ngày',
    'Không còn thuốc hết hạn trên kệ',
  ],
};

/** What each kind of check asks, by category. */
export const criteria = {
  store: shop,
  asm: { ...shop, 'Nhân sự': ['Đủ người theo lịch làm việc', 'Dược sĩ mặc áo và đeo bảng tên'] },
  asp: {
    'Chuyên môn': shop['Chuyên môn'],
    'Tư vấn': ['Hỏi đủ triệu chứng và tiền sử dị ứng', 'Dặn liều dùng và giờ uống'],
  },
  finance: {
    'Tiền mặt': ['Tiền trong két khớp với phần mềm', 'Tiền bán hàng được nộp trong ngày'],
    'Chứng từ': ['Hoá đơn huỷ có chữ ký cửa hàng trưởng', 'Phiếu nhập kho đủ chữ ký'],
  },
  nso: {
    'Mặt tiền': ['Bảng hiệu sáng đủ, đúng mẫu', 'Lối vào thông thoáng, có chỗ để xe'],
    'Bên trong': ['Quầy kệ lắp đủ theo bản vẽ', 'Đèn và máy lạnh chạy ổn định'],
  },
  nsoTask: {
    'Trước khai trương': ['Giấy phép treo đúng chỗ', 'Máy tính tiền và máy in hoá đơn chạy tốt'],
    'Hàng hoá': ['Hàng khai trương đã về đủ', 'Đã dán bảng giá'],
  },
} as const;

/**
 * Taken from the keys above, so a new kind must also get an entry in every Record over CheckKind,
 * such as the subjects in the answers.
 */
export type CheckKind = keyof typeof criteria;

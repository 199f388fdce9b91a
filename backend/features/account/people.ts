import type { World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';

const departments = [
  'Bán hàng',
  'Chăm sóc khách hàng',
  'Công nghệ thông tin',
  'Dược lâm sàng',
  'Đào tạo',
  'Hành chính',
  'Kế toán',
  'Kho vận',
  'Kiểm soát nội bộ',
  'Marketing',
  'Mua hàng',
  'Nhân sự',
  'Pháp chế',
  'Phát triển mặt bằng',
  'Trưng bày',
  'Xây dựng và bảo trì',
].map((name, index) => ({ id: `Department-${index + 1}`, db_id: index + 1, name, code: `BP${index + 1}` }));

export const allDepartments = () => departments;

const papers: Record<string, string[]> = {
  'Hợp đồng lao động': ['Hợp đồng thử việc', 'Hợp đồng có thời hạn', 'Phụ lục hợp đồng', 'Cam kết bảo mật'],
  'Bằng cấp': ['Bằng tốt nghiệp dược sĩ', 'Bảng điểm', 'Chứng chỉ hành nghề dược'],
  'Giấy tờ cá nhân': ['Căn cước công dân', 'Sổ hộ khẩu', 'Giấy khám sức khoẻ', 'Sơ yếu lý lịch'],
  'Bảo hiểm': ['Sổ bảo hiểm xã hội', 'Thẻ bảo hiểm y tế'],
};

/** The papers that every employee has handed in or signed. */
export const documentsOf = (world: World, { db_id }: Employee) =>
  Object.entries(papers).flatMap(([type, kinds], typeIndex) =>
    kinds.map((kind, index) => ({
      db_id: db_id * 100 + typeIndex * 10 + index,
      type_code: `T${typeIndex + 1}`,
      sub_type_code: `T${typeIndex + 1}.${index + 1}`,
      type_description: type,
      sub_type_description: kind,
      file: world.picture(kind),
    })),
  );

/** What only the profile shows of an employee, field by field. */
export const profileFields = {
  gender: ({ gender }: Employee) => (gender === 1 ? 'Male' : 'Female'),
  birthday: ({ db_id }: Employee) => `${1985 + (db_id % 15)}-0${1 + (db_id % 9)}-1${db_id % 10}`,
  start_date: ({ db_id }: Employee) => `${2018 + (db_id % 6)}-0${1 + (db_id % 9)}-01`,
  ethnic: () => 'Kinh',
  marital_status: ({ db_id }: Employee) => (db_id % 2 === 0 ? 'Đã kết hôn' : 'Độc thân'),
  education: ({ role }: Employee) => (role === 'outsider' ? '' : 'Đại học'),
  qualification: ({ role }: Employee) => (role === 'warehouse' ? 'Quản trị kho' : 'Dược'),
  pharmacist_license: ({ role }: Employee) => Number(role === 'pharmacist' || role === 'storeManager'),
  work_place: ({ stores }: Employee) => stores[0]?.code ?? '',
  id_card_issuance_date: ({ db_id }: Employee) => `${2015 + (db_id % 6)}-06-20`,
  id_card_issuance_place: () => 'Cục Cảnh sát QLHC về TTXH',
};

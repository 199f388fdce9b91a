/*
 * Provides the departments and the request types that maintenance tickets refer to. Departments
 * come from the main service's maintenance categories, while the types stand in a fixed table and
 * are tied to departments by name. Both are returned together because a type's category is the
 * same object as its department, and the takeover of tickets compares them by identity.
 */
import { perWorld, type World } from '../../world/createWorld';
import { ticketsOf } from '../tickets/createTickets';

export interface Department {
  id: number;
  name: string;
  description: string;
  /** Departments answer for requests of the same kind of publication. */
  published_status: number;
}

interface Written {
  name: string;
  required_fields: readonly string[];
  /** The one department that answers for it. */
  department?: string;
  published_status?: number;
  /** Why nobody may choose it now. */
  refusal?: string;
}

/**
 * A type's id is its position plus one, so "Yêu cầu khác" is 5; a type inserted before others
 * would shift their ids. That name is also looked up when tickets are taken over.
 */
const types: readonly Written[] = [
  {
    name: 'Sửa chữa thiết bị',
    required_fields: ['image', 'content', 'priority'],
    department: 'Bảo Trì',
  },
  {
    name: 'Máy tính, máy quét mã vạch',
    required_fields: ['image', 'content'],
    department: 'Công Nghệ Thông Tin',
  },
  {
    name: 'Đơn hàng đóng gói sai',
    required_fields: ['order_number', 'sku', 'quantity', 'employee_id', 'image'],
    published_status: 2,
  },
  { name: 'Xin cấp vật tư', required_fields: ['sku', 'quantity', 'content'] },
  { name: 'Yêu cầu khác', required_fields: ['content', 'priority'] },
  {
    name: 'Sửa chữa mặt bằng',
    required_fields: ['content'],
    refusal: 'Vui lòng báo quản lý khu vực để được duyệt trước',
  },
];

/** What a maintenance ticket can be about, and who answers for it. */
export const requestTypesOf = perWorld((world: World) => {
  const { categories } = ticketsOf(world);
  const departments: Department[] = categories.maintenance.map(({ db_id, name, description = '' }) => ({
    id: db_id,
    name,
    description,
    published_status: name === 'Công Nghệ Thông Tin' ? 1 : 2,
  }));
  const requestTypes = types.map(
    ({ name, required_fields, department, published_status, refusal }, index) => {
      // Stays undefined for a type without a department, and equally for a name that matches none.
      const category = departments.find((each) => each.name === department);
      // A refusal makes action_type 2, which creating and editing turn down. Without a department,
      // category_id holds 0 with Valid false.
      return {
        id: index + 1,
        name,
        description: '',
        action_type: refusal ? 2 : 1,
        action_message: refusal ?? '',
        required_fields,
        category,
        category_id: { Int64: category?.id ?? 0, Valid: Boolean(category) },
        published_status,
      };
    },
  );
  return { departments, requestTypes };
});

export type RequestType = ReturnType<typeof requestTypesOf>['requestTypes'][number];

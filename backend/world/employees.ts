import type { Random } from './createRandom';
import { streets } from './places';
import type { Store } from './stores';

export type Role = 'pharmacist' | 'storeManager' | 'areaManager' | 'warehouse' | 'outsider';

export interface Employee {
  id: string;
  db_id: number;
  employee_id: string;
  name: string;
  role: Role;
  position: string;
  /** What the services call the position. */
  position_code: string;
  email: string;
  phone: string;
  gender: number;
  avatar: string | null;
  identity_card: string;
  address: string;
  temp_address: string;
  remain_leave: number;
  is_outsider: number;
  apiRoles: string[];
  /** Where the employee works: one store, an area manager's stores, or none. */
  stores: Store[];
}

const positions: Record<Role, { position: string; position_code: string }> = {
  pharmacist: { position: 'Dược sĩ', position_code: 'pharmacist' },
  storeManager: { position: 'Cửa hàng trưởng', position_code: 'store_manager' },
  areaManager: { position: 'Quản lý khu vực', position_code: 'area_sale_manager' },
  warehouse: { position: 'Nhân viên kho', position_code: 'warehouse_staff' },
  outsider: { position: 'Cộng tác viên', position_code: 'outsider' },
};

const families = ['Nguyễn', 'Trần', 'Lê', 'Phạm', 'Huỳnh', 'Phan', 'Võ', 'Đặng', 'Bùi', 'Đỗ', 'Hồ', 'Ngô'];
const women = ['Thị Lan', 'Ngọc Anh', 'Thu Hà', 'Thị Mai', 'Kim Ngân', 'Bảo Trân', 'Thanh Thảo', 'Mỹ Linh'];
const men = [
  'Văn Hùng',
  'Minh Tuấn',
  'Quốc Bảo',
  'Đức Anh',
  'Hoàng Long',
  'Thanh Tùng',
  'Gia Huy',
  'Hữu Phước',
];

const STORES_IN_AN_AREA = 15;

/** "Nguyễn Thị Lan" -> "lan.nguyen" */
function mailName(name: string) {
  const words = name.normalize('NFD').replace(/\p{M}/gu, '').replaceAll('đ', 'd').replaceAll('Đ', 'D');
  const [family, ...given] = words.toLowerCase().split(' ');
  return `${given.at(-1)}.${family}`;
}

export function createEmployees(stores: readonly Store[], random: Random) {
  const employees: Employee[] = [];

  function hire(role: Role, workplaces: Store[], name?: string): Employee {
    const number = employees.length + 1;
    const gender = name ? Number(!name.includes('Thị')) : random.whole(0, 1);
    const fullName = name ?? `${random.oneOf(families)} ${random.oneOf(gender ? men : women)}`;
    const home = workplaces[0] ?? stores[0];
    const employee: Employee = {
      id: `User-${number}`,
      db_id: number,
      employee_id: String(10_000 + number),
      name: fullName,
      role,
      ...positions[role],
      email: `${mailName(fullName)}${number}@talvenoria.example`,
      phone: `09${String(10_000_000 + number * 7919).slice(0, 8)}`,
      gender,
      avatar: null,
      identity_card: `079${String(190_000_000 + number * 104_729).slice(0, 9)}`,
      address: `${random.whole(1, 300)} ${random.oneOf(streets)}, ${home?.district}, ${home?.province}`,
      temp_address: '',
      remain_leave: random.whole(0, 12),
      is_outsider: Number(role === 'outsider'),
      // Who visits many stores may take any of them, wherever the phone is.
      apiRoles: role === 'areaManager' ? ['Empployyee App Change Store Location'] : [],
      stores: workplaces,
    };
    employees.push(employee);
    return employee;
  }

  /** One of each role, to sign in with. They come first, so their employee IDs never change. */
  const [firstStore] = stores;
  const people: Record<Role, Employee> = {
    pharmacist: hire('pharmacist', [firstStore!], 'Nguyễn Thị Thu Hà'),
    storeManager: hire('storeManager', [firstStore!], 'Trần Minh Khoa'),
    areaManager: hire('areaManager', stores.slice(0, STORES_IN_AN_AREA), 'Lê Thị Bích Ngọc'),
    warehouse: hire('warehouse', [], 'Phạm Văn Đức'),
    outsider: hire('outsider', [], 'Võ Thị Kim Chi'),
  };

  stores.forEach((store, index) => {
    if (index > 0 && index % STORES_IN_AN_AREA === 0) {
      hire('areaManager', stores.slice(index, index + STORES_IN_AN_AREA));
    }
    if (index > 0) hire('storeManager', [store]);
    hire('pharmacist', [store]);
    hire('pharmacist', [store]);
  });
  return { employees, people };
}

import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';

export interface Driver {
  db_id: number;
  name: string;
  position: string;
  avatar: string | null;
  license_plate_number: string;
}

const DRIVERS = 60;
/** Drivers are no employees, but the services keep both in one list of people. */
const FIRST_ID = 50_000;

const families = ['Nguyễn', 'Trần', 'Lê', 'Phạm', 'Huỳnh', 'Phan', 'Võ', 'Đặng', 'Bùi', 'Đỗ'];
const names = ['Văn Tài', 'Quang Vinh', 'Thành Công', 'Hữu Nghĩa', 'Minh Phúc', 'Đức Thắng', 'Quốc Việt'];
const regions = ['51C', '51D', '50H', '61C', '60C'];

/** Who drives for the warehouse. */
export const driversOf = perWorld((world: World): Driver[] => {
  const random = createRandom(51);
  return Array.from({ length: DRIVERS }, (_, index) => {
    const name = `${families[index % families.length]} ${names[index % names.length]}`;
    const digits = String(random.whole(10_000, 99_999));
    return {
      db_id: FIRST_ID + index,
      name,
      position: 'Tài xế',
      avatar: index % 4 === 0 ? world.picture(name) : null,
      license_plate_number: `${regions[index % regions.length]}-${digits.slice(0, 3)}.${digits.slice(3)}`,
    };
  });
});

import type { Dayjs } from 'dayjs';

import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';
import { transfersOf } from '../transfers/transfersOf';

interface Window {
  delivery_time_from: string | null;
  delivery_time_to: string | null;
}

export interface Delivery {
  id: number;
  uid: string;
  type: 'TF' | 'CS';
  status: 'NEW' | 'PROCESSING' | 'COMPLETED' | 'CANCELLED';
  erp_status: 'PACKED' | null;
  order_number: string;
  note: string;
  store: { code: string; address: string };
  asm: { name: string; employee_id: string } | null;
  user: { name: string };
  transfer_order: ({ from_store: string; to_store: string } & Window) | null;
  customer_order: ({ name: string; address: string; phone: string } & Window) | null;
  image_urls: string[];
  created_at: string;
  completed_at: string | null;
  canceled_at: string | null;
  canceled_reason: string | null;
  delivery_commission: number;
}

const DELIVERIES = 130;
/** The newest transfers wait for somebody who makes a delivery of them. */
const FREE_TRANSFERS = 12;

const customers = ['Nguyễn Thị Hạnh', 'Trần Quốc Việt', 'Lê Thị Tuyết', 'Phạm Gia Bảo', 'Võ Hoàng Yến'];
const streets = ['Nguyễn Trãi', 'Lê Lợi', 'Cách Mạng Tháng 8', 'Hai Bà Trưng', 'Điện Biên Phủ'];
const reasons = ['Khách hẹn lại ngày khác', 'Khách không nghe máy', 'Đơn đã giao ở cửa hàng khác'];
const notes = ['', 'Gọi trước khi giao', 'Hàng lạnh, giao trong 30 phút', ''];

export const addressOf = ({ code, address, province }: Store) => `${code}-${address},${province}`;
export const timeText = (time: Dayjs) => time.format('YYYY-MM-DDTHH:mm:ssZ');

/** What the drivers of the first stores carried in the last weeks, the newest first. */
export const deliveriesOf = perWorld((world: World) => {
  const random = createRandom(64);
  const stores = world.stores.slice(0, 3);
  const transfers = transfersOf(world).slice(FREE_TRANSFERS);

  function statusOf(index: number): Delivery['status'] {
    if (index < 15) return index % 3 === 2 ? 'PROCESSING' : 'NEW';
    return index % 7 === 3 ? 'CANCELLED' : 'COMPLETED';
  }

  return Array.from({ length: DELIVERIES }, (_, index): Delivery => {
    const store = index % 5 === 4 ? stores[1 + (index % 2)]! : stores[0]!;
    const drivers: Employee[] = world.staffOf(store, 'pharmacist');
    const manager = world.staffOf(store, 'areaManager')[0];
    const created = world.now().subtract(index * 4 + 1, 'hour');
    const ended = timeText(created.add(random.whole(35, 180), 'minute'));
    const status = statusOf(index);
    const transfer = transfers[index % transfers.length]!;
    const isTransfer = index % 2 === 0;
    const window = {
      delivery_time_from: timeText(created.add(30, 'minute').startOf('minute')),
      delivery_time_to: timeText(created.add(90, 'minute').startOf('minute')),
    };
    const id = 5200 - index;
    return {
      id,
      uid: `DO-${id}`,
      type: isTransfer ? 'TF' : 'CS',
      status,
      erp_status: status === 'NEW' && index % 3 === 1 ? 'PACKED' : null,
      order_number: isTransfer ? transfer.transfer_id : `HD${880_400 - index * 3}`,
      note: notes[index % notes.length]!,
      store: { code: store.code, address: addressOf(store) },
      asm: manager ? { name: manager.name, employee_id: manager.employee_id } : null,
      user: { name: drivers[index % drivers.length]!.name },
      transfer_order: isTransfer
        ? { from_store: transfer.from_store, to_store: transfer.to_store, ...window }
        : null,
      customer_order: isTransfer
        ? null
        : {
            name: random.oneOf(customers),
            address: `${random.whole(2, 320)} ${random.oneOf(streets)}, ${store.district}`,
            phone: `09${random.whole(10_000_000, 99_999_999)}`,
            ...window,
          },
      image_urls: status === 'COMPLETED' ? [world.picture(`Đơn ${id}`)] : [],
      created_at: timeText(created),
      completed_at: status === 'COMPLETED' ? ended : null,
      canceled_at: status === 'CANCELLED' ? ended : null,
      canceled_reason: status === 'CANCELLED' ? random.oneOf(reasons) : null,
      delivery_commission: status === 'COMPLETED' ? random.whole(3, 12) * 2000 : 0,
    };
  });
});

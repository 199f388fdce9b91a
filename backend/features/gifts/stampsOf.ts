import { perWorld } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';
import { customers as names } from '../orders/customers';

const TIME = 'YYYY-MM-DD HH:mm:ss';

interface Gift {
  id: string;
  db_id: number;
  name: string;
  stamp: number;
  image: string | null;
}

export interface Customer {
  id: string;
  db_id: number;
  created_at: string;
  total_stamp: number;
  /** False until somebody asks for the customer's account of the customer app. */
  isKnown: boolean;
  user: {
    db_id: number;
    name: string;
    phone: string[];
    phone_number: string;
    code: string;
    avatar: string | null;
  };
}

interface Exchange {
  id: string;
  db_id: number;
  created_at: string;
  customer: Customer;
  gift: Gift;
  store: Store;
  employee: Employee;
}

const gifts: [name: string, stamp: number][] = [
  ['Khăn mặt cotton', 5],
  ['Hộp chia thuốc 7 ngày', 8],
  ['Bình nước giữ nhiệt 500 ml', 10],
  ['Nhiệt kế điện tử', 15],
  ['Cân sức khoẻ điện tử', 30],
  ['Máy đo huyết áp bắp tay tự động, kèm túi đựng và bộ sạc', 60],
];

/** Stamps received, and the gifts that some of them went for. */
const stamps: [total: number, ...gifts: number[]][] = [[24, 0], [40, 1, 2], [45, 0, 1, 3], [4], [75, 4]];

/** Loyal customers, their stamps, and what they got for them. */
export const stampsOf = perWorld((world) => {
  const shelf = gifts.map(([name, stamp], index): Gift => ({
    ...world.newId('MarketingStampGift'),
    name,
    stamp,
    image: index === 3 ? null : world.picture(name.split(' ').slice(0, 2).join(' ')),
  }));
  const [store] = world.stores;
  const employee = world.people.pharmacist;

  /** The first one has the number 0903100001 and the card TLQ100001, the second 0903100002, and so on. */
  const customers = names.map((name, index): Customer => {
    const number = index + 1;
    const phone = `0903100${String(number).padStart(3, '0')}`;
    return {
      ...world.newId('MarketingCustomerStamp'),
      created_at: world
        .now()
        .subtract(90 + index, 'day')
        .format(TIME),
      total_stamp: stamps[index % stamps.length]![0],
      isKnown: index < names.length - 1,
      user: {
        db_id: 70_000 + number,
        name,
        phone: [phone],
        phone_number: phone,
        code: `TLQ${100_000 + number}`,
        avatar: index % 3 === 0 ? world.picture(name.split(' ').at(-1)!) : null,
      },
    };
  });

  const exchanges: Exchange[] = [];
  function exchange(customer: Customer, gift: Gift, at: { store: Store; employee: Employee; time: string }) {
    const { time, ...by } = at;
    const made = { ...world.newId('MarketingStampExchange'), created_at: time, customer, gift, ...by };
    exchanges.unshift(made);
    return made;
  }

  customers
    .filter(({ isKnown }) => isKnown)
    .flatMap((customer, index) =>
      stamps[index % stamps.length]!.slice(1).map((gift) => ({ customer, gift: shelf[gift]! })),
    )
    .forEach(({ customer, gift }, index, { length }) => {
      const time = world
        .now()
        .subtract(Math.ceil((length - index) / 3), 'day')
        .subtract(((length - index) % 3) * 95, 'minute')
        .format(TIME);
      exchange(customer, gift, { store: store!, employee, time });
    });

  return {
    gifts: shelf,
    customers,
    /** The newest first. */
    exchanges,
    /** Hands out a gift now. */
    exchange: (customer: Customer, gift: Gift, by: { store: Store; employee: Employee }) =>
      exchange(customer, gift, { ...by, time: world.now().format(TIME) }),
    exchangesOf: (customer: Customer) => exchanges.filter((made) => made.customer === customer),
  };
});

import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import { stampsOf, type Customer } from './stampsOf';

/** The one-time code that comes to every customer. It is good for one gift. */
export const GIFT_CODE = '246810';

const MOST_EXCHANGES = 3;

interface Page {
  page?: number;
  limit?: number;
}

interface Wanted {
  user_id: number;
  gift_id: number;
  store_id: number;
  verify_code: string;
}

export default defineFeature((world) => {
  const { gifts, customers, exchanges, exchange, exchangesOf } = stampsOf(world);
  /** The customers who hold a code that was not used yet. */
  const holders = new Set<Customer>();

  const find = (isWanted: (user: Customer['user']) => boolean) =>
    customers.find(({ isKnown, user }) => isKnown && isWanted(user));

  function customerOf(user_id: number) {
    const customer = find(({ db_id }) => db_id === user_id);
    if (!customer) throw new Refusal('Không tìm thấy khách hàng');
    return customer;
  }

  function stampsLeft(customer: Customer) {
    const used_stamp = exchangesOf(customer).reduce((sum, { gift }) => sum + gift.stamp, 0);
    return { used_stamp, stamp: customer.total_stamp - used_stamp };
  }

  const exchangeRecord = ({ customer, gift, ...made }: (typeof exchanges)[number]) => ({
    ...made,
    user: customer.user,
    user_id: customer.user.db_id,
    stamp: gift.stamp,
    marketingStampGift: gift,
  });

  return {
    query: {
      marketingCustomerStamp(asked: { card_number?: string; phone?: string; id?: number }) {
        const customer = find(
          ({ code, phone, db_id }) =>
            code === asked.card_number || phone.includes(asked.phone ?? '') || db_id === asked.id,
        );
        return (
          customer && {
            ...customer,
            ...stampsLeft(customer),
            user_id: customer.user.db_id,
            exchange_quantity: exchangesOf(customer).length,
          }
        );
      },
      marketingStampGift: ({ page, limit }: Page) => pageFrom1(gifts, page, limit),
      appMarketingStampExchange: ({ page, limit, phone }: Page & { phone?: string }) =>
        pageFrom1(
          exchanges.filter(({ customer }) => !phone || customer.user.phone.includes(phone)),
          page,
          limit,
        ).map(exchangeRecord),
    },
    mutation: {
      syncCustomerInformation({ phone }: { phone: string }) {
        const customer = customers.find(({ user }) => user.phone.includes(phone));
        if (!customer) throw new Refusal('Số điện thoại này chưa đăng ký ứng dụng khách hàng');
        customer.isKnown = true;
        return customer.user;
      },
      employeeCreateCustomerVerifyCode({ user_id }: { user_id: number }) {
        holders.add(customerOf(user_id));
        return true;
      },
      createMarketingStampExchange({ user_id, gift_id, store_id, verify_code }: Wanted, { employee }) {
        const customer = customerOf(user_id);
        const store = employee.stores.find(({ db_id }) => db_id === store_id);
        if (!store) throw new Refusal('Bạn không làm việc tại cửa hàng này');
        const gift = gifts.find(({ db_id }) => db_id === gift_id);
        if (!gift) throw new Refusal('Quà này không còn trong chương trình');
        if (!holders.has(customer) || verify_code !== GIFT_CODE) {
          throw new Refusal('Mã OTP không đúng hoặc đã được sử dụng');
        }
        if (exchangesOf(customer).length >= MOST_EXCHANGES) {
          throw new Refusal(`Khách hàng đã đổi quà ${MOST_EXCHANGES} lần`);
        }
        if (stampsLeft(customer).stamp < gift.stamp) {
          throw new Refusal('Khách hàng không đủ tem để đổi quà này');
        }
        holders.delete(customer);
        return exchangeRecord(exchange(customer, gift, { store, employee }));
      },
    },
  };
});

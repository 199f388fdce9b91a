import { STATUS_HOTLINE_SUPPORT } from '@/config/hotlineStatus';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { DetailTicketApi, GetProductsApi, StoreConfirmApi } from './hotlineApi';

const { STATUS_CHECKED, STATUS_STORE_CONFIRM, STATUS_ORDERED } = STATUS_HOTLINE_SUPPORT;

/** Tells the buyers, once, how many of each product the store takes. */
export const confirmProducts = (id: number, products: Parameters<typeof StoreConfirmApi>[1]) =>
  sendOnce({
    name: `hotline ${id} products`,
    async send() {
      const { status, status_label } = await DetailTicketApi({ id });
      if (status === STATUS_CHECKED) return StoreConfirmApi(id, products);
      throw new ServiceError(`Yêu cầu vừa chuyển sang trạng thái "${status_label}". Vui lòng xem lại.`);
    },
    async findDone() {
      const now = await DetailTicketApi({ id });
      if (now.status !== STATUS_STORE_CONFIRM && now.status !== STATUS_ORDERED) return null;
      // A colleague may have confirmed other quantities.
      const lines = new Map(
        (await GetProductsApi({ id })).map((line) => [line.id, line.store_quantity ?? 0]),
      );
      return products.every((line) => lines.get(line.id) === line.store_quantity) ? now : null;
    },
  });

import type { CashDriver } from '@/store/cash/CashCollection';

import { fingerprint } from '../once/fingerprint';
import { sendOnce } from '../once/sendOnce';
import { cashCollectionApi } from './cashCollectionApi';
import { findDriver } from './findCashChange';
import { readCashAnswer } from './readCashAnswer';

/** Registers a driver of a partner, once. */
export const AddNewDriver = async (driver: CashDriver) =>
  (
    await sendOnce({
      name: `cash driver ${fingerprint(driver.phone)} of partner ${driver.partnerId}`,
      content: driver,
      send: () => readCashAnswer(cashCollectionApi.addNewDriver(driver), { pick: (body) => body.driver }),
      findDone: () => findDriver(driver),
    })
  ).result;

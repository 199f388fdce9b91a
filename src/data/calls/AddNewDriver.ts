import type { CashDriver } from '@/store/cash/CashCollection';

import { fingerprint } from '../once/fingerprint';
import { isSame } from '../once/isSame';
import { resultOf, sendOnce } from '../once/sendOnce';
import { cashCollectionApi } from './cashCollectionApi';
import { findDriver } from './findCashChange';
import { readCashAnswer } from './readCashAnswer';

/** Registers a driver of a partner, once. */
export const AddNewDriver = async (driver: CashDriver) =>
  resultOf(
    await sendOnce({
      name: `cash driver ${fingerprint(driver.phone)} of partner ${driver.partnerId}`,
      content: driver,
      send: () => readCashAnswer(cashCollectionApi.addNewDriver(driver), { pick: (body) => body.driver }),
      findDone: async () => {
        const found = await findDriver(driver);
        return isSame(found?.name, driver.name) ? found : null;
      },
    }),
  );

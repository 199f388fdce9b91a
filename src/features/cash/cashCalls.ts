import { cashCollectionApi, type DriverSearch } from '@/data/calls/cashCollectionApi';
import { pickData, pickDrivers, readCashAnswer } from '@/data/calls/readCashAnswer';
import type { CashPartner } from '@/store/cash/CashCollection';

/** The courier partner that a store always works with, if it has one. */
export async function CheckStoreNeedInterate({
  store_id,
}: {
  store_id: string;
}): Promise<CashPartner | null> {
  const { record } = await readCashAnswer(cashCollectionApi.getPharmacies({ store_id }), { pick: pickData });
  const { partner_id: id, partner_name: name } = record?.pharmacies?.[0] ?? {};
  return id != null && name ? { id, name } : null;
}

/** Whom the courier company has sent, by the code on the driver's phone. */
export const ScanQRCodeDriver = async (scan: { tracking_id: number | string; qr_data: string }) =>
  (await readCashAnswer(cashCollectionApi.scanQrCodeGhtk(scan), { pick: pickData })).driverInfo ?? null;

export const GetDriver = (search: DriverSearch) =>
  readCashAnswer(cashCollectionApi.getDriver(search), { pick: pickDrivers });

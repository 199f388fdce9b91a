import type { FindPlace } from '../scan/useScannedPlace';
import { GetPosmApi } from './placeApi';
import type { PosmScanRecord } from './PosmScanRecord';

export const findPlace: FindPlace<PosmScanRecord> = (store_id, qrcode) => GetPosmApi({ store_id, qrcode });

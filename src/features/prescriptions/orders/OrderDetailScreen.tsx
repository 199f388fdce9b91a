/*
 * Loads one prescription by the `uid` of the route and shows its photo, its facts and, folded, its
 * products. `RecordView` stands between query and content: the record reaches `factsOf` and the
 * product cards only through the function given to it.
 */
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import type { Fact } from '@/components/details/Facts';
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { dateText } from '@/components/utils/dateText';
import { DOCTOR_STATUS, nameOfCode, STATUS_ORDER, TYPE_ORDER } from '@/config/prescriptionCodes';
import { useCallQuery } from '@/data/useCallQuery';
import { useRoute } from '@/navigation/useRoute';

import { GetDetailOrderApi, type PrescriptionRecord } from '../prescriptionApi';
import { PrescriptionDetail } from '../shared/PrescriptionDetail';
import { PrescriptionProductCard } from './PrescriptionProductCard';

/**
 * Turns a record into label and value pairs, in the order in which they are shown. The customer
 * may be missing, and codes are replaced by their names from the tables in the configuration.
 * `is_supplement` goes through `Number`, so true, 1 and '1' all give 'X', while null, false and a
 * missing value give 'N/A'.
 */
const factsOf = (record: PrescriptionRecord): Fact[] => [
  ['Mã đơn hàng', record.order_number],
  ['Khách hàng', record.customer?.name],
  ['Điện thoại', record.customer?.phone],
  ['Ghi chú', record.customer?.note],
  ['Thời gian tạo', dateText(record.created_at, 'DD/MM/YYYY HH:mm:ss')],
  ['Ngày kê đơn', dateText(record.prescription_date, 'DD/MM/YYYY')],
  ['Mã Nhân viên', record.employee_id],
  ['Nhân viên', record.employee_name],
  ['Mã cửa hàng', record.store_code],
  ['Loại hình ảnh', nameOfCode(TYPE_ORDER, record.prescription_type)],
  ['Đơn bổ sung', Number(record.is_supplement) === 1 ? 'X' : 'N/A'],
  ['Ngày kê đơn', dateText(record.prescription_date, 'DD-MM-YYYY')],
  ['Type', nameOfCode(STATUS_ORDER, record.type)],
  ['Doctor', record.doctor_id || '--'],
  ['Doctor Status', nameOfCode(DOCTOR_STATUS, record.doctor_status)],
];

/** One prescription, as it was recorded. */
export function OrderDetailScreen() {
  const { uid } = useRoute<'ORDER_DETAIL_NEW_SCREEN'>().params;
  // The `uid` is all that the route has to bring; nothing is taken over from the list, so the
  // screen can be opened from anywhere.
  const query = useCallQuery(GetDetailOrderApi, { uid });
  // Without products the whole section is left out, not shown empty. The index serves as key,
  // which is enough for cards that are only read and do not change places.
  return (
    <BarFrame title="Chi tiết đơn thuốc">
      <RecordView query={query} record={query.data}>
        {(record) => (
          <PrescriptionDetail photo={record.image} facts={factsOf(record)}>
            {record.products?.length ? (
              <CollapsibleSection title="Sản phẩm" startsOpen={false}>
                {record.products.map((product, index) => (
                  <PrescriptionProductCard key={index} product={product} />
                ))}
              </CollapsibleSection>
            ) : null}
          </PrescriptionDetail>
        )}
      </RecordView>
    </BarFrame>
  );
}

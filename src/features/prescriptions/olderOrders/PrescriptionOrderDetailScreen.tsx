import { useEffect, useEffectEvent } from 'react';

import type { Fact } from '@/components/details/Facts';
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { FormHeading } from '@/components/inputs/FormHeading';
import { dateText } from '@/components/utils/dateText';
import { useStoredFailure } from '@/data/storedFailure';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PrescriptionOrder } from '@/store/orders/orderSlice';

import { PrescriptionDetail } from '../shared/PrescriptionDetail';
import { PrescriptionOrderItemCard } from './PrescriptionOrderItemCard';

const factsOf = (order: PrescriptionOrder): Fact[] => [
  ['Mã đơn hàng', order.receipt_id ?? 'Chưa cập nhật đơn thuốc'],
  ['Khách hàng', order.name],
  ['Điện thoại', order.phone],
  ['Thời gian tạo', dateText(order.created_at, 'DD/MM/YYYY HH:mm:ss')],
  ['Ngày kê đơn', dateText(order.prescription_date, 'DD/MM/YYYY')],
  ...(order.employee ? [['Nhân viên', order.employee.name] as const] : []),
  ...(order.employeeStore ? [['Mã cửa hàng', order.employeeStore.code] as const] : []),
  ['Loại hình ảnh', order.prescription_type],
  ['Ngày kê đơn', dateText(order.prescription_date, 'DD-MM-YYYY')],
  ['Nguồn gửi', order.source],
  ['Tình trạng', order.status],
  ['Ghi chú', order.note],
  ['Type', order.type],
  ['Hospital', order.hospital ?? '--'],
  ['Hospital Province', order.hospital_province ?? '--'],
  ['Hospital District', order.hospital_district ?? '--'],
  ['Doctor', order.doctor ?? '--'],
];

/** One prescription of the older service. */
export function PrescriptionOrderDetailScreen() {
  const { db_id } = useRoute<'PrescriptionOrderDetailScreen'>().params;
  const { detail, isLoadingDetail, errorDetail } = useAppSelector((state) => state.order);
  const dispatch = useAppDispatch();
  const load = () => dispatch(actions.orderGetDetailRequest({ id: db_id }));
  const begin = useEffectEvent(load);
  useEffect(() => void begin(), []);

  const query = {
    data: detail ?? undefined,
    isLoading: isLoadingDetail,
    error: useStoredFailure(errorDetail, load),
    reload: load,
  };
  return (
    <BarFrame title="Chi tiết đơn thuốc">
      <RecordView query={query} record={detail?.db_id === db_id ? detail : null}>
        {(order) => (
          <PrescriptionDetail photo={order.prescription} facts={factsOf(order)}>
            {order.prescriptionOrderItems?.length ? <FormHeading text="Sale SKU" /> : null}
            {order.prescriptionOrderItems?.map((item, index) => (
              <PrescriptionOrderItemCard key={item.id} position={index + 1} item={item} />
            ))}
          </PrescriptionDetail>
        )}
      </RecordView>
    </BarFrame>
  );
}

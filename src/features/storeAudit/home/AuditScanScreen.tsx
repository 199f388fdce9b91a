import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { NOT_COUNTED } from '@/config/auditStatus';
import { GUIDE_INVENTORY_NEW } from '@/features/help/shared/guides/GUIDE_INVENTORY_NEW';
import { useOverlay } from '@/navigation/useOverlay';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { useKnownAudit } from '../shared/useCurrentAudit';
import { countOrResult, useOpenAuditProduct } from '../shared/useOpenAuditProduct';

/** From a product's code to its count. */
export function AuditScanScreen() {
  const audit = useKnownAudit();
  const { employee_id, store } = useAppSelector(({ user }) => user);
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();
  const openProduct = useOpenAuditProduct();

  const look = (barcode: string) =>
    audit
      ? openProduct(
          { barcode },
          {
            screenOf: ({ status }) => countOrResult(status === NOT_COUNTED),
            missing: `Mã QR không hợp lệ. Vui lòng cung cấp lại mã QR: MNV: ${employee_id} barcode :${barcode} store_id: ${store?.code}`,
          },
        )
      : tell({ message: 'Bạn chưa lấy được đợt kiểm kê hiện tại', button: 'Quét mã QR khác' });

  return (
    <ScreenFrame title="Kiểm kê New" guide={GUIDE_INVENTORY_NEW}>
      <ScannerFrame
        hint="Hướng camera vào mã vạch hoặc QR"
        placeholder="Nhập mã SKU hoặc tên sản phẩm"
        onSearch={() => dispatch(actions.navChangeScreen({ screenName: 'SEARCH_PRODUCT_CHECK_SUM_SCREEN' }))}
        onCode={look}
      />
    </ScreenFrame>
  );
}

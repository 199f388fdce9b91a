import { useEffect, useEffectEvent, useState } from 'react';

import { ResultNoticeDialog } from '@/components/dialogs/ResultNoticeDialog';
import { BarButton } from '@/components/frame/BarButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScanPanel } from '@/components/media/ScanPanel';
import { TabBar } from '@/components/tabs/TabBar';
import { sharedQueries } from '@/data/sharedQueries';
import { GUIDE_STOCK_LOCATION } from '@/features/help/shared/guides/GUIDE_STOCK_LOCATION';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { findProductAt, type StockLocationProduct } from '../shared/productAtLocation';
import { EnterCodeStockLocationWHScreen } from './EnterCodeStockLocationWHScreen';
import { ModalStockLocation, type WarehouseLocation } from './ModalStockLocation';
import { StockLocationScannedList } from './StockLocationScannedList';
import { useScannedList, type StockLocationScanEntry } from './useScannedList';

export interface StockScanParams {
  /** The package that has been chosen already: only its location is still to be scanned. */
  product_code?: string;
}

const steps = [
  { title: 'BƯỚC 1', hint: 'Hướng camera vào Barcode để kiểm tra thông tin gói hàng' },
  {
    title: 'BƯỚC 2',
    hint: 'Hướng camera vào vị trí sản phẩm để kiểm tra vị trí thông tin gói hàng',
  },
] as const;

const NO_STORE = { message: 'Bạn phải chọn cửa hàng' };

/** Where a checked package stands in the list of scans. */
const rowOf = (product: StockLocationProduct, product_code: string, location_code: string) => ({
  product_code: product.product_code ?? product_code,
  location_code: product.location_code ?? location_code,
});

/** Checks whether a package lies where the warehouse has it: first its code is read, then that of the shelf. */
export function TabStockLocationWHScreen() {
  const { product_code: given } = useRoute<'TAB_STOCK_LOCATION_WH_SCREEN'>().params;
  const warehouse = useAppSelector(({ user }) => user.store?.code);
  const isHandset = useAppSelector(({ app }) => app.isDeviceScaner);
  const [isTyping, setIsTyping] = useState(isHandset);
  const [tab, setTab] = useState(0);
  /** The package whose location is awaited. */
  const [codeProduct, setCodeProduct] = useState(warehouse && given ? given : null);
  const [locations, setLocations] = useState<readonly WarehouseLocation[]>([]);
  const [isMissing, setIsMissing] = useState(false);
  /** Counts the typed checks that are done with: each next one has an empty form. */
  const [form, setForm] = useState(0);
  const scanned = useScannedList();
  const dispatch = useAppDispatch();
  const whenOnTop = useWhenOnTop();
  const { busy, tell, tellFailure } = useOverlay();

  const open = (
    { codeProduct: product_code, codePosition: location_code }: Omit<StockLocationScanEntry, 'date'>,
    more: { issue_type?: number | null; product?: StockLocationProduct } = {},
    row = { product_code, location_code },
  ) =>
    whenOnTop(() =>
      dispatch(
        actions.navChangeScreen({
          screenName: 'DETAIL_PRODUCT_SCREEN',
          product_code,
          location_code,
          ...more,
          // The service may name package and shelf otherwise: what is recorded belongs to the row all the same.
          onAddOrEditProduct: (_product, _location, issueType) =>
            scanned.record(row.product_code, row.location_code, issueType),
        }),
      ),
    );

  async function offerLocations(product_code: string) {
    if (!warehouse) return;
    // Without an answer the location can still be scanned.
    const answer = await busy(sharedQueries.GetLocationsBelongToWarehouse({ warehouse, product_code })).catch(
      () => null,
    );
    const found = answer?.getLocationsBelongToWarehouse ?? [];
    if (found.length > 0) whenOnTop(() => setLocations(found));
  }

  async function take(code: string) {
    if (!warehouse) return tell(NO_STORE);
    if (codeProduct === null) {
      setCodeProduct(code);
      return offerLocations(code);
    }
    try {
      const product = await busy(
        findProductAt({ warehouse, product_code: codeProduct, location_code: code }),
      );
      setCodeProduct(null);
      if (!product) return setIsMissing(true);
      scanned.record(codeProduct, code, product.issue_type);
      open({ codeProduct, codePosition: code });
    } catch (error) {
      tellFailure(error);
    }
  }

  async function checkTyped(product_code: string, location_code: string) {
    if (!warehouse || !product_code || !location_code) {
      tell(warehouse ? { message: 'Bạn phải nhập đầy đủ thông tin' } : NO_STORE);
      return false;
    }
    try {
      const product = await busy(findProductAt({ warehouse, product_code, location_code }));
      if (!product) {
        setIsMissing(true);
        return false;
      }
      const row = rowOf(product, product_code, location_code);
      scanned.record(row.product_code, row.location_code, product.issue_type);
      open({ codeProduct: product_code, codePosition: location_code }, { product }, row);
      return true;
    } catch (error) {
      tellFailure(error);
      return false;
    }
  }

  const begin = useEffectEvent(() => {
    if (!given) return;
    if (warehouse) void offerLocations(given);
    else tell(NO_STORE);
  });
  useEffect(() => begin(), []);

  function closeMissing() {
    setIsMissing(false);
    setForm(form + 1);
  }

  return (
    <BarFrame
      title="Kiểm tra vị trí"
      guide={GUIDE_STOCK_LOCATION}
      rightView={
        <BarButton text={isTyping ? 'Scan mã' : 'Nhập tay'} onPress={() => setIsTyping(!isTyping)} />
      }
    >
      <TabBar titles={['Quét Stock', 'Danh sách đã quét']} value={tab} onChange={setTab} />
      {tab === 1 ? (
        <StockLocationScannedList
          entries={scanned.entries}
          onPressItem={(entry) => open(entry, { issue_type: entry.issueType })}
          onStart={() => setTab(0)}
        />
      ) : isTyping ? (
        <EnterCodeStockLocationWHScreen key={form} onCheck={checkTyped} isCovered={isMissing} />
      ) : (
        <ScanPanel {...steps[codeProduct === null ? 0 : 1]} onCode={take} />
      )}
      {locations.length > 0 ? (
        <ModalStockLocation
          data={locations}
          onClose={() => setLocations([])}
          onPress={({ location_code }) => {
            setLocations([]);
            if (location_code) void take(location_code);
          }}
        />
      ) : null}
      {isMissing ? (
        <ResultNoticeDialog isFailure message="Không tìm thấy sản phẩm" onPressClose={closeMissing} />
      ) : null}
    </BarFrame>
  );
}

/*
 * Shows a product at one location of the opened store's warehouse, with its batches, and records
 * what is wrong with it. The product may come with the route and is replaced by the query's answer
 * once there is one. A button at the foot picks an issue type and opens the note dialog; `send`
 * records it, and `showRecorded` then updates the card, tells the caller and loads the product
 * again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { GetProductStockLocationQuery } from '@/__generated__/GetProductStockLocationQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { RecordView } from '@/components/details/RecordView';
import { FormDialog } from '@/components/dialogs/FormDialog';
import { ResultNoticeDialog } from '@/components/dialogs/ResultNoticeDialog';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { NoteField } from '@/components/inputs/NoteField';
import { SpokenText } from '@/components/SpokenText';
import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { Title } from '@/components/Title';
import { stockIssueTypes, type StockIssueType } from '@/config/stockIssue';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';

import { productAtLocationQuery, type StockLocationProduct } from '../shared/productAtLocation';
import { StockPlaces } from '../shared/StockPlaces';
import { StockProductCard } from '../shared/StockProductCard';
import { useRecordIssue } from './useRecordIssue';

export interface ProductAtLocationParams {
  /**
   * Together with the warehouse code, these two make up the `shelf` that both the query and the
   * recorded issue use.
   */
  product_code: string;
  location_code: string;
  /** The product as the screen below has just found it. */
  product?: StockLocationProduct;
  /** What was found wrong here before. */
  issue_type?: number | null;
  /** Told of each issue that is recorded here. */
  onAddOrEditProduct?: (productCode: string, locationCode: string, issueType: number) => void;
}

const NOT_FOUND = 'Không tìm thấy sản phẩm';

/** A product on one shelf of the warehouse. Whoever finds it elsewhere, or too much or too little of it, says so. */
export function DetailProductScreen() {
  const { params } = useRoute<'DETAIL_PRODUCT_SCREEN'>();
  const { product_code, location_code } = params;
  const warehouse = useOpenedStore()?.code;
  // One object for reading and for recording, so an issue is always filed for the shelf being
  // shown. The empty warehouse code never goes out: the query is skipped and `send` stops without
  // one.
  const shelf = { warehouse: warehouse ?? '', product_code, location_code };
  const query = useGraphQuery<GetProductStockLocationQuery>(productAtLocationQuery, shelf, {
    force: true,
    skip: !warehouse,
  });
  const found = query.data?.getProductStockLocation;
  // Starts with the product from the route, if there is one, so that the card has something to
  // show before the query answers.
  const [held, setHeld] = useState(params.product);
  // Sets state while rendering, which React allows only under a condition that ends. The next
  // render has `held` equal to `found`, so it stops there. It keeps the last product found for
  // when a later answer has none.
  if (found && found !== held) setHeld(found);
  // The fresh answer wins. If the query has answered without a product, the held one stays on
  // screen with the not-found text above it.
  const product = found ?? held;

  // The route's own issue type goes before the one in the product, and `??` lets a 0 through. Both
  // are read only on the first render; after that `showRecorded` changes the value.
  const [issueType, setIssueType] = useState(params.issue_type ?? params.product?.issue_type);
  // The type whose dialog is open, or null for none. The whole entry is kept because the dialog
  // takes its title from `record` and sends `value`.
  const [recording, setRecording] = useState<(typeof stockIssueTypes)[number] | null>(null);
  // Lives in the screen, not in the dialog, which is unmounted on closing; the text is therefore
  // still there when a dialog opens again.
  const [note, setNote] = useState('');
  const [isRecorded, setIsRecorded] = useState(false);
  const record = useRecordIssue();
  const { tell } = useOverlay();

  function send(type: StockIssueType) {
    // Returns undefined after the message, so no request is made.
    if (!warehouse) return void tell({ message: 'Bạn chưa chọn cửa hàng' });
    return record({ shelf, issue_type: type, note });
  }
  // Runs once the issue has been sent. The type is set at once, so the card does not have to wait
  // for the reload; the caller hears of it through its optional callback; and the reload comes
  // last, to fetch the product as it stands after the recording.
  function showRecorded(type: StockIssueType) {
    setIssueType(type);
    setIsRecorded(true);
    params.onAddOrEditProduct?.(product_code, location_code, type);
    query.reload();
  }

  return (
    <BarFrame title="Thông tin sản phẩm">
      <RecordView query={query} record={product} emptyText={warehouse ? NOT_FOUND : 'Bạn chưa chọn cửa hàng'}>
        {(shown) => (
          <>
            {query.data && !found ? <SpokenText color={Colors.red2}>{NOT_FOUND}</SpokenText> : null}
            <StockProductCard product={shown} issueType={issueType} />
            {shown.productWithBatch?.length ? (
              <>
                <Title role="heading" size={FontSizes.h18} style={styles.places}>
                  Danh sách lô
                </Title>
                <StockPlaces places={shown.productWithBatch} />
              </>
            ) : null}
          </>
        )}
      </RecordView>
      {product ? (
        <FootBar>
          {stockIssueTypes.map((type) => (
            <Button
              key={type.value}
              text={type.record}
              color={type.color}
              textStyle={styles.record}
              onPress={() => setRecording(type)}
            />
          ))}
        </FootBar>
      ) : null}
      {recording ? (
        <FormDialog
          title={recording.record}
          sendText="Gửi"
          keepsDraft
          onClose={() => setRecording(null)}
          send={() => send(recording.value)}
          onSent={() => showRecorded(recording.value)}
          failure={{ fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' }}
        >
          <NoteField placeholder="Nhập note" value={note} onChangeText={setNote} lines={4} />
        </FormDialog>
      ) : null}
      {isRecorded ? (
        <ResultNoticeDialog message="Ghi nhận thành công" onPressClose={() => setIsRecorded(false)} />
      ) : null}
    </BarFrame>
  );
}

/**
 * The smaller font is for the foot bar, where a button for each issue type has to share the space.
 */
const styles = StyleSheet.create({ places: { marginTop: 14 }, record: { fontSize: FontSizes.small } });

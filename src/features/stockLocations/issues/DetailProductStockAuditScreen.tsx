/*
 * Shows one reported issue together with the product record the warehouse has for that shelf, and
 * lets the employee confirm that it was put right. The issue comes from the route and is kept in
 * state; its product and location codes drive the product query. Confirming goes through
 * `solveIssues`: success leaves the screen, while a `MovedOnError` keeps it open and brings the
 * shown issue up to date.
 */
import { useState } from 'react';

import type { GetProductStockLocationQuery } from '@/__generated__/GetProductStockLocationQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { RecordView } from '@/components/details/RecordView';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ISSUE_SOLVED } from '@/config/stockIssue';
import { Colors } from '@/config/theme/Colors';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { MovedOnError } from '@/data/once/MovedOnError';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { useAppSelector } from '@/store/hooks';

import { productAtLocationQuery } from '../shared/productAtLocation';
import { StockProductCard } from '../shared/StockProductCard';
import { solveIssues, type StockIssue } from './solveIssues';

export interface StockIssueParams {
  /** The issue as its list has it. */
  item: StockIssue;
}

/** One thing that was found wrong on a shelf, beside what the warehouse should have there. */
export function DetailProductStockAuditScreen() {
  const { params, goBack } = useRoute<'DETAIL_PRODUCT_STOCK_AUDIT_SCREEN'>();
  // A copy in state, because `showNow` may have to replace the issue that the route passed in.
  const [item, setItem] = useState(params.item);
  const isSolved = item.status === ISSUE_SOLVED;
  const warehouse = useAppSelector(({ user }) => user.store?.code);
  // Without a warehouse the query is skipped, so the empty strings merely fill the variables; the
  // view then says that no store is chosen.
  const query = useGraphQuery<GetProductStockLocationQuery>(
    productAtLocationQuery,
    {
      warehouse: warehouse ?? '',
      product_code: item.product_code ?? '',
      location_code: item.location_code ?? '',
    },
    { force: true, skip: !warehouse },
  );
  const submit = useSubmit();

  /** Only open issues are listed. */
  function showNow({ now: [open] }: MovedOnError<readonly StockIssue[]>) {
    // The list holds what is still open of the single issue sent. If it is empty, `open` is
    // undefined and the issue is marked solved here, which also removes the confirm button.
    setItem(open ?? { ...item, status: ISSUE_SOLVED });
  }
  const solve = () =>
    submit({
      // Sends the issue as it is shown at that moment. After `showNow` has replaced it, a second
      // press therefore confirms the newer content, not the one first opened.
      send: () => solveIssues([item]),
      notice: 'Cập nhật thành công',
      onSent: goBack,
      // Other failures leave the issue as it is, so the button stays and the employee can press it
      // again.
      onFailed: (error) => {
        if (error instanceof MovedOnError) showNow(error as MovedOnError<readonly StockIssue[]>);
      },
      failure: { fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' },
    });

  return (
    <BarFrame title="Thông tin sản phẩm">
      <RecordView
        query={query}
        record={query.data?.getProductStockLocation}
        emptyText={warehouse ? 'Không tìm thấy sản phẩm' : 'Bạn chưa chọn cửa hàng'}
      >
        {(product) => (
          <StockProductCard product={product} issueType={item.issue_type} isSolved={isSolved}>
            <TextValueSpaceBetween text="note" value={item.note} />
          </StockProductCard>
        )}
      </RecordView>
      {isSolved ? null : (
        <FootBar>
          <Button text="Xác nhận đã cập nhật" color={Colors.green_25_172_0} onPress={() => void solve()} />
        </FootBar>
      )}
    </BarFrame>
  );
}

/*
 * Lists the reported shelf issues page by page, with a filter by status, and opens one on its own
 * screen or confirms all shown open ones at once. The chosen status is a variable of the paged
 * query, so the rows depend on it. The button at the foot asks first, then `solveAll` picks the
 * open rows and hands them to `solveIssues`. The list renews itself through `stockIssueNews`.
 */
import { useState } from 'react';

import type { GetStockLocationIssueRequestsQuery } from '@/__generated__/GetStockLocationIssueRequestsQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { ISSUE_OPEN, ISSUE_SOLVED, nameOfIssue, WRONG_QUANTITY } from '@/config/stockIssue';
import { Colors } from '@/config/theme/Colors';
import { useNews } from '@/data/once/newsOf';
import { GUIDE_STOCK_LOCATION } from '@/features/help/shared/guides/GUIDE_STOCK_LOCATION';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { StockIssueCard } from '../shared/StockIssueCard';
import { issuesQuery, solveIssues, stockIssueNews } from './solveIssues';

const statuses = [
  { id: ISSUE_OPEN, name: 'Chưa cập nhật' },
  { id: ISSUE_SOLVED, name: 'Đã cập nhật' },
];

/**
 * May be said only when the whole list is loaded and no status is chosen; otherwise `SHOWN_SOLVED`
 * speaks just of the rows on screen.
 */
const ALL_SOLVED = 'Bạn đã cập nhật hết';
const SHOWN_SOLVED =
  'Những dòng đang hiện đều đã cập nhật. Chọn "Chưa cập nhật" ở đầu danh sách để xem còn dòng nào không.';

/** What warehouse workers found wrong on the shelves. Whoever has put the stock right confirms it here. */
export function ListBarCodeStockAuditScreen() {
  // Null means no filter. A chip that is cleared gives undefined, which `onChange` turns back into
  // null.
  const [status, setStatus] = useState<number | null>(null);
  const issues = usePagedQuery<GetStockLocationIssueRequestsQuery>(issuesQuery, { status }, { limit: 50 });
  // `solveIssues` hands the same news object to `changeOnce`, for a single issue as for many. That
  // is why `solveAll` has no reload of its own.
  useNews(stockIssueNews, () => issues.renew());
  const dispatch = useAppDispatch();
  const { ask, tell } = useOverlay();
  const submit = useSubmit();

  function solveAll() {
    // Works on the rows the list holds now, not on everything the server has. With rows open,
    // solved, open, two issues are sent; solved ones must stay out, because `solveIssues` compares
    // what it is given with what is still open.
    const open = issues.rows.filter((issue) => issue.status === ISSUE_OPEN);
    // Finding no open row proves little by itself: with the solved filter on, even a complete list
    // has none. Only a complete, unfiltered list allows the stronger message.
    if (open.length === 0)
      return tell({ message: issues.isWhole && status === null ? ALL_SOLVED : SHOWN_SOLVED });
    void submit({
      send: () => solveIssues(open),
      notice: 'Cập nhật thành công',
      failure: { fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' },
    });
  }

  return (
    <BarFrame title="Kiểm tra vị trí" guide={GUIDE_STOCK_LOCATION}>
      <ChoiceChips
        isLine
        options={statuses}
        labelOf={({ name }) => name}
        value={statuses.find(({ id }) => id === status)}
        onChange={(chosen) => setStatus(chosen?.id ?? null)}
      />
      <PagedList
        source={issues}
        emptyIcon="barcode-off"
        emptyText="Không có sản phẩm"
        renderItem={(issue) => (
          <StockIssueCard
            issue={nameOfIssue(issue.issue_type) ?? nameOfIssue(WRONG_QUANTITY)}
            isSolved={issue.status === ISSUE_SOLVED}
            product={issue.product_code}
            location={issue.location_code}
            time={issue.created_at}
            onPress={() =>
              dispatch(
                actions.navChangeScreen({
                  screenName: 'DETAIL_PRODUCT_STOCK_AUDIT_SCREEN',
                  item: issue,
                }),
              )
            }
          />
        )}
      />
      {issues.rows.length > 0 ? (
        <FootBar>
          <Button
            text="Xác nhận đã cập nhật tất cả"
            color={Colors.green_25_172_0}
            onPress={() =>
              ask({
                message: 'Bạn có chắc chắn muốn cập nhật tất cả',
                yes: 'OK',
                no: 'Cancel',
                onYes: solveAll,
              })
            }
          />
        </FootBar>
      ) : null}
    </BarFrame>
  );
}

/*
 * Lists the products of the period under a heading that opens the filter.
 */
import { useState, type ReactElement } from 'react';

import { ListHead } from '@/components/lists/ListHead';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { CountPeriod } from '../CountPeriod';
import { NO_FILTER } from '../lines/CountFilter';
import { CountLineList } from '../lines/CountLineList';
import { isNarrowed } from '../shared/isNarrowed';

/** The products of the current period. */
export function PeriodSkuTab({ period, header }: { period: CountPeriod; header?: ReactElement }) {
  // The filter screen gets the setter as its callback, so a choice made there changes the list
  // here.
  const [filter, setFilter] = useState(NO_FILTER);
  const dispatch = useAppDispatch();
  const head = (
    <>
      {header}
      <ListHead
        title="Danh sách SKU"
        isFiltered={isNarrowed(filter)}
        onFilter={() => dispatch(actions.navFilter({ filter, period, callBack: setFilter }))}
      />
    </>
  );
  // With a header, the heading scrolls away inside the list along with it; without one, it stays
  // fixed above.
  return (
    <>
      {header ? null : head}
      <CountLineList period={period} filter={filter} header={header && head} />
    </>
  );
}

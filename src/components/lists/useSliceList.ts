import { useEffect, useEffectEvent, useState } from 'react';

import { storedFailure } from '@/data/storedFailure';
import { useCutOff } from '@/data/useCutOff';
import type { ListSliceState } from '@/store/lists/createListSlice';

import { useOnChange } from '../utils/useOnChange';
import { idOf, type ListSource } from './ListSource';

interface Options<Question extends object> {
  /**
   * What the list is asked for: its status, its filter, the search in force. When it changes, the list starts again,
   * and every further page repeats it.
   */
  question: Question;
  /** The screen opens: the slice is told to start. */
  open: () => void;
  /** The screen closes: the slice is emptied. */
  close: () => void;
  /** Asks the worker for a page. */
  request: (asked: Question & { page: number }) => void;
  /** Tells the slice to empty itself and to start again. */
  restart: () => void;
}

/** A list that a slice of the store holds and a worker loads, as `PagedList` draws it. */
export function useSliceList<
  Row extends { db_id?: number | null; id?: number | string | null },
  Question extends object,
>(
  slice: ListSliceState<Row>,
  { question, open, close, request, restart }: Options<Question>,
): Required<ListSource<Row>> {
  const { data, page, error } = slice;
  const wantsFirstPage = (slice.initList || slice.isRefreshing) && !slice.isLoading;
  const isLoading = slice.isLoading || wantsFirstPage;
  const failure = storedFailure(error);

  /** The rows of a list that is renewed: they stay until others arrive. */
  const [held, setHeld] = useState<{ asked: string; rows: readonly Row[] } | null>(null);
  const asked = JSON.stringify(question);
  if (held && (held.asked !== asked || (!isLoading && !failure))) setHeld(null);
  const rows = data.length === 0 && held?.asked === asked ? held.rows : data;
  const kind = data.length > 0 ? 'next' : rows.length > 0 ? 'refresh' : 'first';

  const onOpen = useEffectEvent(open);
  const onClose = useEffectEvent(close);
  useEffect(() => {
    onOpen();
    return () => onClose();
  }, []);

  useOnChange(asked, restart);

  const requestPage = (wanted: number) => request({ ...question, page: wanted });
  const requestFirst = useEffectEvent(() => requestPage(1));
  useEffect(() => {
    if (wantsFirstPage) requestFirst();
  }, [wantsFirstPage]);

  function renew() {
    restart();
    setHeld({ asked, rows });
  }
  useCutOff(failure, renew);

  return {
    rows,
    keyOf: idOf,
    loading: isLoading ? kind : null,
    failure: failure ? { of: kind, error: failure } : null,
    isLoaded: error?.hasError === false,
    isWhole: slice.outOfStock,
    // A phone may tell of the end of the empty list before that has asked for its first page.
    loadNext: () => {
      if (!isLoading && !failure && !slice.outOfStock && data.length > 0) requestPage(page + 1);
    },
    refresh: renew,
    renew,
    retry: () => (data.length > 0 ? requestPage(page + 1) : restart()),
  };
}

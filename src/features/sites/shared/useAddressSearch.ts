import { useEffect, useEffectEvent, useState } from 'react';

import { foldText } from '@/components/lists/foldText';
import type { ListSource } from '@/components/lists/ListSource';

/** No phone asks one service for more. */
const AT_ONCE = 5;

/**
 * Searches a list whose service can't: the rows that have come are looked through on the phone, and further pages are
 * asked for until one holds what is wanted.
 *
 *     const search = useAddressSearch(sites, ({ address }) => address);
 *     <SearchField {...search.field} />
 *     <PagedList source={search.source} emptyText={search.emptyText('Chưa có mặt bằng')} />
 */
export function useAddressSearch<Row, Source extends ListSource<Row>>(
  list: Source & ListSource<Row>,
  textOf: (row: Row) => string | null | undefined,
) {
  const [text, setText] = useState('');
  const wanted = foldText(text.trim());
  const rows = list.rows.filter((row) => foldText(textOf(row) ?? '').includes(wanted));

  const { loading, failure, isLoaded, isWhole } = list;
  const hasToGoOn = rows.length === 0 && wanted !== '' && isLoaded && !isWhole && !loading && !failure;
  const goOn = useEffectEvent(() => list.loadNext(AT_ONCE));
  useEffect(() => {
    if (hasToGoOn) goOn();
  }, [hasToGoOn]);

  return {
    field: { value: text, onSearch: setText, delay: 0 },
    // Nothing is found yet while there is more to look through.
    source: { ...list, rows, loading: hasToGoOn ? 'next' : loading },
    emptyText: (otherwise: string) => (wanted ? 'Không tìm thấy kết quả' : otherwise),
  };
}

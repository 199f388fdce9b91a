/*
 * Frames a searchable list for the employee's store. The caller's filter, the store id and the
 * typed name are merged into one question, which Rows gives to `load`. That happens only when a
 * store is set and the GetMeApi call has ended without an error; until then a hint or the state of
 * that call takes the list's place.
 */
import { useState, type ReactNode } from 'react';

import { BarFrame } from '@/components/frame/BarFrame';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { EmptyView } from '@/components/states/EmptyView';
import { GetMeApi } from '@/data/calls/GetMeApi';
import { useCallQuery } from '@/data/useCallQuery';
import { GUIDE_POSM } from '@/features/help/shared/guides/GUIDE_POSM';
import { useAppSelector } from '@/store/hooks';

import { StoreHeading } from './StoreHeading';

type Question<Filter> = Filter & { store_id: number; name: string };

interface RowsProps<Row, Filter> {
  load: (question: Question<Filter>) => Promise<readonly Row[]>;
  renderItem: (row: Row) => ReactNode;
}

interface Props<Row, Filter> extends RowsProps<Row, Filter> {
  title: string;
  placeholder: string;
  /** What else the list depends on. */
  filter: Filter;
  /** Chooses that filter, above the list. */
  tabs?: ReactNode;
  /** Whenever this changes, the list loads anew. */
  edition?: number;
}

const askUser = () => GetMeApi();

/**
 * A component of its own, so that its query hook runs only once the list may load; the parent
 * could not call the hook under a condition.
 */
function Rows<Row, Filter>({
  load,
  question,
  renderItem,
}: RowsProps<Row, Filter> & { question: Question<Filter> }) {
  const query = useCallQuery(load, question);
  return <PagedList source={listOfQuery(query, query.data)} renderItem={renderItem} />;
}

/** What the POSM service lists for the employee's store, for whoever the main service still knows. */
export function StoreSearchScreen<Row, Filter>({
  title,
  placeholder,
  filter,
  tabs,
  edition,
  ...rows
}: Props<Row, Filter>) {
  const [name, setName] = useState('');
  const store_id = useAppSelector((state) => state.user.store?.db_id);
  const me = useCallQuery(askUser, {});

  // Called as a function and not rendered as a component: a component type made anew in each
  // render would remount the list and its query.
  function list() {
    if (store_id === undefined) return <EmptyView text="Vui lòng cập nhật cửa hàng" />;
    if (me.isLoading || me.error)
      return <PagedList source={listOfQuery<Row>(me, [])} renderItem={rows.renderItem} />;
    // A new key makes React mount Rows afresh, so it loads even when the question is the same. The
    // store and the name come after the spread and win over filter fields of those names.
    return <Rows key={edition} {...rows} question={{ ...filter, store_id, name }} />;
  }

  return (
    <BarFrame title={title} guide={GUIDE_POSM}>
      <StoreHeading />
      <SearchField placeholder={placeholder} delay={1000} value={name} onSearch={setName} />
      {tabs}
      {list()}
    </BarFrame>
  );
}

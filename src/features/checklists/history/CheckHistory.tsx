import { useState } from 'react';

import type { HistoryQAQCQuery } from '@/__generated__/HistoryQAQCQuery.graphql';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { useOnChange } from '@/components/utils/useOnChange';
import { askedPermission, isHeld } from '@/data/calls/holdsPermission';
import { checkServiceOf } from '@/data/workers/checklists/checkServiceOf';
import { draftFor } from '@/store/checklists/drafts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { UnsentChecks } from './UnsentChecks';
import type { CheckKind } from '../CheckKind';
import { CheckCard } from './CheckCard';
import { StartButton } from './StartButton';
import { useStoreFilter } from './useStoreFilter';

type Search = Omit<HistoryQAQCQuery['variables'], 'page' | 'limit'>;

/** The finished checks of one kind, and the way to a new one. */
export function CheckHistory({ kind }: { kind: CheckKind }) {
  const { title, guide, permission = '' } = kind;
  const { historyQuery } = checkServiceOf(kind.slice);
  const [code, setCode] = useState('');
  const run = useAppSelector((state) => state[kind.slice]);
  const store = useAppSelector((state) => state.user.store);
  const dispatch = useAppDispatch();

  const filter = useStoreFilter(kind.sharesFilter);
  // Where anybody may begin a check, the query knows of no permission.
  const search: Partial<Search> = {
    code,
    store_id: filter.store_id,
    ...(permission ? askedPermission(permission) : {}),
  };
  const checks = usePagedQuery<HistoryQAQCQuery, 'checks'>(historyQuery, search as Search, {
    field: 'checks',
    limit: kind.rowsAPage,
  });
  useOnChange(run.error, (ended) => {
    // After a refusal, too: another phone may have ended the check.
    if (ended) checks.refresh();
  });
  // Who has begun a check may go on with it, also where no service can be asked.
  const mayStart =
    !permission || isHeld(permission, checks.lastBeside) || draftFor(run, store?.db_id) !== undefined;

  return (
    <ScreenFrame title={title} guide={guide}>
      <SearchField
        value={code}
        onSearch={setCode}
        delay={null}
        placeholder={kind.searchHint}
        isFiltered={filter.store_id.length > 0}
        onFilter={filter.open}
      />
      <PagedList
        source={checks}
        header={<UnsentChecks kind={kind} />}
        renderItem={(check) => (
          <CheckCard
            check={check}
            showsStart={kind.showsStart}
            onPress={() => dispatch(kind.opens.detail({ id: check.db_id }))}
          />
        )}
      />
      {mayStart ? <StartButton kind={kind} /> : null}
      {filter.dialog}
    </ScreenFrame>
  );
}

import { useEffect, useState } from 'react';
import { graphql } from 'relay-runtime';

import type { StoreListQuery } from '@/__generated__/StoreListQuery.graphql';
import { forSession } from '@/data/forSession';
import { postForField } from '@/data/graphql/postOperation';
import type { StoreRecord } from '@/store/user/Employee';
import { givenRows } from '@/store/lists/givenRows';

import { foldText } from '../lists/foldText';
import type { ListSource } from '../lists/ListSource';
import { usePagedList } from '../lists/usePagedList';

const ask = postForField<StoreListQuery>(graphql`
  query StoreListQuery($page: Int, $limit: Int, $code_like: String) {
    store(limit: $limit, page: $page, code_like: $code_like, app: Employee, order_by: manual) {
      db_id
      code
      name
      address
      district
    }
  }
`);
const limit = 256;

const findStores = forSession(async (wanted: StoreListQuery['variables'] & { page: number }) => {
  const stores = ((await ask(wanted)) ?? []) as readonly (StoreRecord | null)[];
  // The rest comes also when the picker has been closed meanwhile: the next one has it at once.
  if (!wanted.code_like && stores.length === limit)
    findStores({ ...wanted, page: wanted.page + 1 }).catch(() => {});
  return stores;
});

/** How long a typist pauses before the service is asked, in milliseconds. */
const PAUSE = 300;

const keyOf = ({ code, db_id }: StoreRecord) => code ?? db_id;

/**
 * The stores of the chain. They arrive page by page, once a session: a store that is searched for by its `code`, and
 * isn't among those that are here, is asked for by itself.
 */
export function useChainStores(code: string): ListSource<StoreRecord> {
  const chain = usePagedList({ loadPage: findStores, limit, keyOf, loadAll: 'in sight' });
  const [found, setFound] = useState<readonly StoreRecord[]>([]);
  const [answered, setAnswered] = useState<{ code: string; error?: unknown }>({ code: '' });

  const rows = [...new Map([...chain.rows, ...found].map((store) => [keyOf(store), store])).values()];
  const wanted = code.trim();
  const isMissing = !rows.some((store) => foldText(store.code ?? '').includes(foldText(wanted)));
  const isAsking = wanted !== '' && isMissing && answered.code !== wanted;

  useEffect(() => {
    if (!isAsking) return;
    let isOvertaken = false;
    const answer = (outcome: { error?: unknown }) => {
      if (!isOvertaken) setAnswered({ code: wanted, ...outcome });
    };
    const timer = setTimeout(() => {
      findStores({ code_like: wanted, page: 1, limit }).then(
        (stores) => {
          setFound((held) => [...held, ...givenRows(stores)]);
          answer({});
        },
        (error: unknown) => answer({ error }),
      );
    }, PAUSE);
    return () => {
      isOvertaken = true;
      clearTimeout(timer);
    };
  }, [isAsking, wanted]);

  const source = {
    ...chain,
    rows,
    refresh: () => {
      findStores.forget();
      chain.refresh();
    },
  };
  if (wanted === '' || !isMissing) return source;
  return {
    ...source,
    isLoaded: true,
    loading: isAsking ? 'first' : null,
    failure: answered.error ? { of: 'first', error: answered.error } : null,
    retry: () => setAnswered({ code: '' }),
  };
}

import dayjs from 'dayjs';
import { graphql } from 'relay-runtime';

import type { AsmDetailFragmentRefetchQuery } from '@/__generated__/AsmDetailFragmentRefetchQuery.graphql';
import type { CheckInQLKVMutation } from '@/__generated__/CheckInQLKVMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { newsOf } from '@/data/once/newsOf';
import { saysDone } from '@/data/once/saysDone';
import { ServiceError } from '@/data/ServiceError';
import type { RowOf } from '@/store/kit/RowOf';
import type { StoreRecord } from '@/store/user/Employee';

import { boundsOf } from '../useShownDay';

const query = graphql`
  query AsmDetailFragmentRefetchQuery(
    $page: Int
    $limit: Int
    $created_at_greater_than: String
    $created_at_less_than: String
    $latitude: Float
    $longitude: Float
  ) {
    ...AsmDetailFragment_query @relay(mask: false)
  }
`;

/** The service takes it for a coming or a leaving by itself: sent twice, it would undo what it has just recorded. */
const mutation = graphql`
  mutation CheckInQLKVMutation($latitude: Float!, $longitude: Float!, $store_id: Int) {
    createStoreWorkingTracking(latitude: $latitude, longitude: $longitude, store_id: $store_id) {
      status
    }
  }
`;

export type VisitEvent = RowOf<AsmDetailFragmentRefetchQuery, 'strackOnStore'>;

const timeOf = (event: Partial<VisitEvent> | null) => event?.created_at ?? '';

/** Whether the employee is at the store now, by what was last recorded there, in whatever order it is listed. */
export const isThere = (events: readonly (Partial<VisitEvent> | null)[] | null | undefined) =>
  [...(events ?? [])].sort((one, other) => timeOf(one).localeCompare(timeOf(other))).at(-1)?.db_status === 1;

export const positionOf = (store: StoreRecord | null) => ({
  latitude: Number(store?.latitude ?? 0),
  longitude: Number(store?.longitude ?? 0),
});

export interface Visit {
  store: StoreRecord;
  /** The employee comes; else they leave. */
  isComing: boolean;
  /** Several stores stand here, so the position alone doesn't say which of them it is. */
  isOneOfSeveral: boolean;
}

/** Of comings and leavings. */
export const visitNews = newsOf<object>();

/** Records that the employee comes to a store, or leaves it. */
export async function recordVisit({ store, isComing, isOneOfSeveral }: Visit) {
  const position = positionOf(store);
  if (!position.latitude && !position.longitude)
    throw new ServiceError('Cửa hàng này chưa có vị trí trên hệ thống nên chưa thể ghi nhận.');
  return changeOnce<{ isThere: boolean }, { isThere: boolean }, true>({
    name: `${isComing ? 'coming to' : 'leaving of'} store ${store.db_id}`,
    content: null,
    look: async () => {
      const answer = await runOperation<AsmDetailFragmentRefetchQuery>(query, {
        ...position,
        ...boundsOf(dayjs()),
        page: 1,
        limit: 256,
      });
      return { isThere: isThere(answer.strackOnStore) };
    },
    seen: { isThere: !isComing },
    watch: (now) => now.isThere,
    isDone: (now) => now.isThere === isComing,
    send: async () =>
      saysDone(
        await runOperation<CheckInQLKVMutation>(mutation, {
          ...position,
          ...(isOneOfSeveral && { store_id: store.db_id }),
        }),
      ),
    movedOn: isComing
      ? 'Bạn đã check in cửa hàng này rồi.'
      : 'Bạn chưa check in cửa hàng này nên chưa thể check out.',
    news: visitNews,
    unclear: 'Mất kết nối nên chưa rõ đã ghi nhận hay chưa. Vui lòng kiểm tra mạng rồi tải lại.',
  });
}

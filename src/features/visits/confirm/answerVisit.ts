import { graphql } from 'relay-runtime';

import type { ConfirmRegionalPharmacistGraphqlConfirmMutation } from '@/__generated__/ConfirmRegionalPharmacistGraphqlConfirmMutation.graphql';
import type { ConfirmRegionalPharmacistGraphqlListConfirmQuery } from '@/__generated__/ConfirmRegionalPharmacistGraphqlListConfirmQuery.graphql';
import type { ConfirmRegionalPharmacistGraphqlRejectMutation } from '@/__generated__/ConfirmRegionalPharmacistGraphqlRejectMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { agrees } from '@/data/once/agrees';
import { changeOnce } from '@/data/once/changeOnce';
import { findListed } from '@/data/once/findListed';
import type { Place } from '@/data/once/newestFirst';
import { newsOf } from '@/data/once/newsOf';
import { saysDone } from '@/data/once/saysDone';
import type { RowOf } from '@/store/kit/RowOf';

export const visitsQuery = graphql`
  query ConfirmRegionalPharmacistGraphqlListConfirmQuery(
    $limit: Int
    $page: Int
    $store_id: Int
    $created_at_greater_than: String
    $created_at_less_than: String
  ) {
    appStoreUserWorkingShiftTracking(
      limit: $limit
      page: $page
      store_id: $store_id
      created_at_greater_than: $created_at_greater_than
      created_at_less_than: $created_at_less_than
    ) {
      id
      db_id
      status
      db_status
      created_at
      latitude
      longitude
      ip
      user_agent
      distance
      user {
        db_id
        name
        avatar
      }
      store {
        id
        name
        address
        db_id
      }
      storeUserTrackingConfirmation {
        id
        db_id
        description
        status
        db_status
        created_at
        user {
          name
          employee_id
        }
      }
      apiPermissions
    }
  }
`;

const confirmation = graphql`
  mutation ConfirmRegionalPharmacistGraphqlConfirmMutation($tracking_id: Int!) {
    createStoreUserTrackingConfirmation(tracking_id: $tracking_id, status: Confirmed) {
      db_id
    }
  }
`;

const rejection = graphql`
  mutation ConfirmRegionalPharmacistGraphqlRejectMutation($tracking_id: Int!, $description: String) {
    createStoreUserTrackingConfirmation(
      tracking_id: $tracking_id
      status: Rejected
      description: $description
    ) {
      db_id
    }
  }
`;

/** One coming of a visitor to the store, or their leaving. */
export type StoreVisit = RowOf<
  ConfirmRegionalPharmacistGraphqlListConfirmQuery,
  'appStoreUserWorkingShiftTracking'
>;

/** The day and the store whose visits are asked for. */
export type VisitSearch = Omit<
  ConfirmRegionalPharmacistGraphqlListConfirmQuery['variables'],
  'page' | 'limit'
>;

const CONFIRMED = 0;

const sendAnswer = (tracking_id: number, isTrue: boolean, description?: string) =>
  isTrue
    ? runOperation<ConfirmRegionalPharmacistGraphqlConfirmMutation>(confirmation, { tracking_id })
    : runOperation<ConfirmRegionalPharmacistGraphqlRejectMutation>(rejection, {
        tracking_id,
        ...(description !== undefined && { description }),
      });

/** What the answer to a visit needs to know of it. */
export type AnswerableVisit = Pick<StoreVisit, 'db_id'> & Partial<StoreVisit>;

async function visitNow({ db_id }: AnswerableVisit, search: VisitSearch) {
  const loadPage = async (place: Place) => {
    const asked = { ...search, ...place };
    const answer = await runOperation<ConfirmRegionalPharmacistGraphqlListConfirmQuery>(visitsQuery, asked);
    return answer.appStoreUserWorkingShiftTracking ?? [];
  };
  return (await findListed<StoreVisit>(loadPage, (visit) => visit.db_id ?? 0, [db_id ?? 0]))[0];
}

interface VisitAnswer {
  visit: AnswerableVisit;
  /** Where the visit is listed. */
  search: VisitSearch;
  /** The visitor was there; else the answer may say why it is rejected. */
  isTrue: boolean;
  description?: string;
  /** Who answers, by employee code. */
  by: string | undefined;
}

export const visitAnswerNews = newsOf<StoreVisit>();

/** Says for the store whether a visitor was there. */
export const answerVisit = ({ visit, search, isTrue, description, by }: VisitAnswer) =>
  changeOnce<AnswerableVisit, StoreVisit, true>({
    name: `answer to visit ${visit.db_id}`,
    content: [isTrue, description],
    look: () => visitNow(visit, search),
    seen: visit,
    watch: ({ storeUserTrackingConfirmation: answer }) => answer?.db_id,
    isDone: ({ storeUserTrackingConfirmation: answer }) =>
      answer != null &&
      (answer.db_status === CONFIRMED) === isTrue &&
      agrees(answer, { user: { employee_id: by }, description }),
    send: async () => saysDone(await sendAnswer(visit.db_id ?? 0, isTrue, description)),
    movedOn: ({ storeUserTrackingConfirmation: answer }) =>
      `${answer?.user?.name ?? 'Đồng nghiệp của bạn'} vừa trả lời lượt check-in này. Vui lòng xem lại danh sách.`,
    news: visitAnswerNews,
  });

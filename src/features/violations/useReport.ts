import { graphql } from 'relay-runtime';

import type { breachQuery as BreachQuery } from '@/__generated__/breachQuery.graphql';
import type { reportBreachMutation } from '@/__generated__/reportBreachMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { agrees } from '@/data/once/agrees';
import { isAbout } from '@/data/once/isAbout';
import { isSame } from '@/data/once/isSame';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppSelector } from '@/store/hooks';
import { givenRows } from '@/store/lists/givenRows';

import { breachQuery, type Breach } from './breaches';

const mutation = graphql`
  mutation reportBreachMutation(
    $employee_id: Int
    $employee_name: String
    $report_time: String!
    $breach_type: Int!
    $store_id: Int
    $place: Int
    $patrol: Int!
    $description: String!
  ) {
    reportBreachMutation(
      employee_id: $employee_id
      employee_name: $employee_name
      report_time: $report_time
      breach_type: $breach_type
      store_id: $store_id
      place: $place
      description: $description
      patrol: $patrol
    ) {
      db_id
    }
  }
`;

interface Report {
  violation: reportBreachMutation['variables'];
  /** False where the time is that of the form. */
  isTimeChosen: boolean;
  /** Where it happened, in the words of the list. */
  place: string | undefined;
  photos: readonly UploadFile[];
}

type Reported = Pick<Breach, 'db_id'> & Partial<Breach>;

const loadPage = async (page: number, limit: number) =>
  givenRows((await runOperation<BreachQuery>(breachQuery, { page, limit })).breachQuery);

/** The list goes by the time of the violations. One that was reported just now may have happened long ago. */
async function findAll() {
  const all = new Map<number, Breach>();
  for (let page = 1; ; page += 1) {
    const rows = await loadPage(page, 256);
    // After the end, some services repeat their last page.
    if (rows.every(({ db_id }) => all.has(db_id))) return [...all.values()];
    for (const row of rows) all.set(row.db_id, row);
  }
}

/** Writes a violation down, once, however often the form is sent. */
export function useReport(onReported: () => void) {
  const ownId = useAppSelector(({ user }) => user.db_id);
  return useCreateOnce<Report, Reported>({
    name: 'violation',
    what: 'bản ghi nhận vi phạm',
    idOf: ({ db_id }) => db_id,
    loadPage: async ({ page }) => (page === 1 ? findAll() : []),
    saidOf: ({ violation: { report_time, ...violation }, isTimeChosen, ...rest }) => ({
      ...rest,
      violation,
      time: isTimeChosen ? report_time : null,
    }),
    isOwn: (reported, { violation: { employee_name, report_time, description }, isTimeChosen, place }) =>
      agrees(reported, { reporter_id: ownId, employee_name, description, place }) &&
      (isTimeChosen ? isSame : isAbout)(reported.report_time, report_time),
    // To look for the newest takes the whole list. Those of the last hour, which alone could be taken for it, come first.
    looksFirst: false,
    check: async () => Math.max(0, ...(await loadPage(1, 50)).map(({ db_id }) => db_id)),
    send: async ({ violation, photos }) =>
      (await runOperation<reportBreachMutation>(mutation, violation, photos)).reportBreachMutation,
    news: { tell: onReported },
  });
}

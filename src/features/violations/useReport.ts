import dayjs from 'dayjs';
import { graphql } from 'relay-runtime';

import type { breachQuery as BreachQuery } from '@/__generated__/breachQuery.graphql';
import type { reportBreachMutation } from '@/__generated__/reportBreachMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { ServiceError } from '@/data/ServiceError';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppSelector } from '@/store/hooks';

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
  photos: readonly UploadFile[];
}

type Reported = Pick<Breach, 'db_id'> & Partial<Breach>;

/** Writes a violation down, once, however often the form is sent. */
export function useReport(onReported: () => void) {
  const ownId = useAppSelector(({ user }) => user.db_id);
  return useCreateOnce<Report, Reported>({
    name: 'violation',
    what: 'vi phạm',
    idOf: ({ db_id }) => db_id,
    loadPage: async (place) => {
      return (await runOperation<BreachQuery>(breachQuery, place)).breachQuery ?? [];
    },
    isOwn: ({ reporter_id, description, report_time }, { violation }) =>
      reporter_id === ownId &&
      description === violation.description &&
      dayjs(report_time).isSame(violation.report_time, 'minute'),
    send: async ({ violation, photos }) => {
      const answer = await runOperation<reportBreachMutation>(mutation, violation, photos);
      if (!answer.reportBreachMutation) throw new ServiceError();
      return answer.reportBreachMutation;
    },
    onCreated: onReported,
  });
}

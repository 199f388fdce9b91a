import { graphql } from 'relay-runtime';

import type { RequestCreateQuery } from '@/__generated__/RequestCreateQuery.graphql';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';

import type { TicketKind } from '../TicketKind';

const prioritiesQuery = graphql`
  query RequestCreateQuery($section_code: String) {
    storeMaintenanceRequestPriority(section_code: $section_code) {
      id
      value
      label
      highlight
    }
  }
`;

/** How urgent a request of this kind can be, the usual first. */
export function usePriorities({ prioritySection }: TicketKind) {
  const { data, ...state } = useGraphQuery<RequestCreateQuery>(
    prioritiesQuery,
    { section_code: prioritySection },
    { force: true },
  );
  return { ...state, priorities: data?.storeMaintenanceRequestPriority ?? [] };
}

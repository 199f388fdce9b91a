import type { GraphQLTaggedNode } from 'relay-runtime';

import type { AsmQAQCHistoryDetailScreenQuery } from '@/__generated__/AsmQAQCHistoryDetailScreenQuery.graphql';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';

import type { CheckDetailParams, CheckKind } from '../CheckKind';
import { CheckRecord } from './CheckRecord';

interface Props extends CheckDetailParams {
  kind: CheckKind;
  detailQuery: GraphQLTaggedNode;
}

/** A finished check that the screen itself asks for. */
export function AskedCheck({ kind, detailQuery, id }: Props) {
  const query = useGraphQuery<AsmQAQCHistoryDetailScreenQuery>(detailQuery, { id }, { force: true });
  return <CheckRecord kind={kind} query={query} check={query.data?.checks?.[0]} />;
}

import { graphql } from 'relay-runtime';

import type { EditSiteSelectionScoringMutation } from '@/__generated__/EditSiteSelectionScoringMutation.graphql';
import type { SiteSelectionScoringQuery } from '@/__generated__/SiteSelectionScoringQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { beforeSending } from '@/data/NoAnswerError';
import { ServiceError } from '@/data/ServiceError';
import type { RowOf } from '@/store/kit/RowOf';

export const scoringQuery = graphql`
  query SiteSelectionScoringQuery($id: Int!) {
    siteSelectionScoring(id: $id) {
      id
      db_id
      group
      field
      std
      site
      asm
      scores_site
      scores_asm
      point_std
      point_site
      point_asm
      point_final
    }
  }
`;

const editMutation = graphql`
  mutation EditSiteSelectionScoringMutation($id: Int!, $scoring: [SiteSelectionScoringInput]!) {
    editSiteSelectionScoring(id: $id, scoring: $scoring) {
      id
      site
      point_site
    }
  }
`;

/** One criterion, and what was found of it at a site. */
export type Criterion = RowOf<SiteSelectionScoringQuery, 'siteSelectionScoring'>;

/** Groups may have criteria of the same name. */
export const keyOf = ({ group, field }: Pick<Criterion, 'group' | 'field'>) => `${group}/${field}`;

/** What an employee has changed, by the criterion's key. */
export type Changes = Readonly<Record<string, string>>;

/** Saves the changes over the scores as they are now: a colleague may have set others meanwhile. */
export async function saveScoring(id: number, changes: Changes) {
  const { siteSelectionScoring } = await runOperation<SiteSelectionScoringQuery>(scoringQuery, { id }).catch(
    beforeSending,
  );
  if (!siteSelectionScoring?.length) throw new ServiceError();
  const scoring = siteSelectionScoring.map(({ group, field, site }) => ({
    group,
    field,
    value: (changes[keyOf({ group, field })] ?? site ?? '').replace(',', '.'),
  }));
  const answer = await runOperation<EditSiteSelectionScoringMutation>(editMutation, { id, scoring });
  if (!answer.editSiteSelectionScoring) throw new ServiceError();
}

import { graphql } from 'relay-runtime';

import type { EditSiteSelectionScoringMutation } from '@/__generated__/EditSiteSelectionScoringMutation.graphql';
import type { SiteSelectionScoringQuery } from '@/__generated__/SiteSelectionScoringQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { isSame } from '@/data/once/isSame';
import { saysDone } from '@/data/once/saysDone';
import { readSize } from '@/features/sites/shared/readSize';
import type { RowOf } from '@/store/kit/RowOf';

import { getSiteSelectionGetById } from '../siteById';
import { siteNews } from '../siteNews';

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
  mutation EditSiteSelectionScoringMutation($id: Int!, $scoring: [SiteSelectionScoringInput!]!) {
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

/** What was found of each criterion, by its key. */
export type Findings = Readonly<Record<string, string>>;

export const findingsOf = (criteria: readonly Criterion[]): Findings =>
  Object.fromEntries(criteria.map((criterion) => [keyOf(criterion), criterion.site ?? '']));

/** As the service takes it: "1.200" motorbikes are not 1.2. */
const plain = (typed: string) => String(readSize(typed) ?? typed);

/** Saves what was changed over the scores as they are now: a colleague may have set others meanwhile. */
export function saveScoring(id: number, seen: readonly Criterion[], typed: Findings) {
  const known = findingsOf(seen);
  const changes = Object.fromEntries(
    Object.entries(typed).flatMap(([key, value]) => (value === known[key] ? [] : [[key, plain(value)]])),
  );
  const changed = (criteria: readonly Criterion[]) =>
    Object.entries(findingsOf(criteria)).filter(([key]) => key in changes);
  const valueOf = (criterion: Criterion) => changes[keyOf(criterion)] ?? criterion.site ?? '';

  return changeOnce<readonly Criterion[], readonly Criterion[], true>({
    name: `scores of site ${id}`,
    content: changes,
    look: async () =>
      (await runOperation<SiteSelectionScoringQuery>(scoringQuery, { id })).siteSelectionScoring,
    seen,
    watch: changed,
    movedOn: 'Điểm bạn vừa sửa đã được đổi ở nơi khác. Vui lòng xem lại trước khi lưu.',
    isDone: (now) => now.every((criterion) => isSame(criterion.site, valueOf(criterion))),
    send: async (now) =>
      saysDone(
        await runOperation<EditSiteSelectionScoringMutation>(editMutation, {
          id,
          scoring: now.map((criterion) => ({
            group: criterion.group,
            field: criterion.field,
            value: valueOf(criterion),
          })),
        }),
      ),
    // The scores say whether a site can be published.
    news: {
      tell: () => void getSiteSelectionGetById(id).then(siteNews.tell, () => siteNews.tell()),
    },
  });
}

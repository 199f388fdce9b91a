import { graphql } from 'relay-runtime';

import type { approveSiteSelectionMutation } from '@/__generated__/approveSiteSelectionMutation.graphql';
import type { rejectSiteSelectionMutation } from '@/__generated__/rejectSiteSelectionMutation.graphql';
import type { SiteSelectionQuery } from '@/__generated__/SiteSelectionQuery.graphql';
import { DATA_FILTER_SITE } from '@/config/siteOptions';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { findListed } from '@/data/once/findListed';
import { saysDone } from '@/data/once/saysDone';

import { siteSelectionQuery, type SiteSelection } from './siteSelectionQuery';

const approveMutation = graphql`
  mutation approveSiteSelectionMutation($id: Int!, $aligned: Boolean, $comment: String) {
    approveSiteSelection(id: $id, aligned: $aligned, comment: $comment)
  }
`;
const rejectMutation = graphql`
  mutation rejectSiteSelectionMutation($id: Int!, $aligned: Boolean, $comment: String) {
    rejectSiteSelection(id: $id, aligned: $aligned, comment: $comment)
  }
`;

const REJECTED = 'REJECT';

export type Step = Exclude<(typeof DATA_FILTER_SITE)[number]['key'], 'ALL'>;

const steps = DATA_FILTER_SITE.map(({ key }) => key).filter((key) => key !== 'ALL');

const titleOf = (step: Step | null) => DATA_FILTER_SITE.find(({ key }) => key === step)?.title ?? 'khác';

/** At which step a site is. The service tells it only by the list in which the site stands. */
async function stepOf({ db_id, ward }: SiteSelection) {
  const isAt = async (processing_steps: string) => {
    const found = await findListed<SiteSelection>(
      async ({ page }) => {
        const asked = { page, processing_steps, ward_id: ward?.db_id };
        return (await runOperation<SiteSelectionQuery>(siteSelectionQuery, asked)).siteSelection ?? [];
      },
      (site) => site.db_id,
      [db_id],
    );
    return found.length > 0;
  };
  const answers = await Promise.all(steps.map(isAt));
  return { step: steps[answers.indexOf(true)] ?? null };
}

export type Decision = 'Approve' | 'Reject';

interface Note {
  aligned: boolean;
  comment: string;
}

/** `step` is null where the employee doesn't know it: only a list of one step's sites says it. */
interface Seen {
  site: SiteSelection;
  step: Step | null;
}

/** Takes a site on to its next step, once, or out of the choice. */
export const decideOnSite = ({ site, step: seenStep }: Seen, decision: Decision, note: Note) =>
  changeOnce<{ step: Step | null }, { step: Step | null }, true>({
    // Each step has a decision of its own, in the same words perhaps.
    name: [decision, 'of site', site.db_id, seenStep].join(' ').trim(),
    content: note,
    look: () => stepOf(site),
    seen: { step: seenStep },
    watch: ({ step }) => (seenStep ? step : null),
    movedOn: ({ step }) =>
      `Mặt bằng này vừa được chuyển sang bước ${titleOf(step)}. Vui lòng xem lại trước khi tiếp tục.`,
    markOf: ({ step }) => step,
    isDone: ({ step }, before) => step !== before && (step === REJECTED) === (decision === 'Reject'),
    send: async () => {
      const variables = { id: site.db_id, ...note };
      return saysDone(
        decision === 'Approve'
          ? await runOperation<approveSiteSelectionMutation>(approveMutation, variables)
          : await runOperation<rejectSiteSelectionMutation>(rejectMutation, variables),
      );
    },
  });

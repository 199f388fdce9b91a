import { graphql } from 'relay-runtime';

import type { approveSiteSelectionMutation } from '@/__generated__/approveSiteSelectionMutation.graphql';
import type { rejectSiteSelectionMutation } from '@/__generated__/rejectSiteSelectionMutation.graphql';
import type { SiteSelectionQuery } from '@/__generated__/SiteSelectionQuery.graphql';
import { DATA_FILTER_SITE } from '@/config/siteOptions';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { findListed } from '@/data/once/findListed';
import { saysDone } from '@/data/once/saysDone';
import { ServiceError } from '@/data/ServiceError';

import { siteSelectionQuery, type SiteSelection } from './siteSelectionQuery';

const approveMutation = graphql`
  mutation approveSiteSelectionMutation($id: Int!, $aligned: Boolean!, $comment: String!) {
    approveSiteSelection(id: $id, aligned: $aligned, comment: $comment)
  }
`;
const rejectMutation = graphql`
  mutation rejectSiteSelectionMutation($id: Int!, $aligned: Boolean!, $comment: String!) {
    rejectSiteSelection(id: $id, aligned: $aligned, comment: $comment)
  }
`;

const steps = DATA_FILTER_SITE.filter(({ key }) => key !== 'ALL');

/** What the step is called at which a site is now. The service tells it only by the list in which the site stands. */
export async function stepOf({ db_id, ward }: SiteSelection): Promise<string> {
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
  const answers = await Promise.all(steps.map(({ key }) => isAt(key)));
  return steps[answers.indexOf(true)]?.title ?? 'khác';
}

export type Decision = 'Approve' | 'Reject';

interface Note {
  aligned: boolean;
  comment: string;
}

/** Takes a site on from the step at which it was seen, once, or out of the choice. */
export async function decideOnSite(site: SiteSelection, seen: string, decision: Decision, note: Note) {
  const now = await changeOnce<string, string>({
    name: `${decision} of site ${site.db_id}`,
    content: note,
    look: () => stepOf(site),
    seen,
    watch: (step) => step,
    movedOn: (step) => `Mặt bằng này vừa được chuyển sang bước ${step}. Vui lòng xem lại trước khi tiếp tục.`,
    markOf: (step) => step,
    isDone: (step, before) => step !== before && (step === 'Reject') === (decision === 'Reject'),
    send: async () => {
      const variables = { id: site.db_id, ...note };
      const answer =
        decision === 'Approve'
          ? await runOperation<approveSiteSelectionMutation>(approveMutation, variables)
          : await runOperation<rejectSiteSelectionMutation>(rejectMutation, variables);
      // Nobody waits for the step that it has led to: it takes a look at the lists of all.
      return saysDone(answer) && '';
    },
  });
  // Whoever sends the same again may mean that try, or the step to which it has led.
  if (now === seen)
    throw new ServiceError(
      `Lựa chọn của bạn ở lần gửi trước đã được ghi nhận, và mặt bằng này đang ở bước ${now}. Chạm "Ok" lần nữa nếu bạn muốn gửi tiếp cho bước này.`,
    );
}

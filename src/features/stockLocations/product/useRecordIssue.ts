import { graphql } from 'relay-runtime';

import type { CreateStockLocationIssueRequestMutation } from '@/__generated__/CreateStockLocationIssueRequestMutation.graphql';
import type { StockIssueType } from '@/config/stockIssue';
import { runOperation } from '@/data/graphql/runOperation';
import { agrees } from '@/data/once/agrees';
import { saysDone } from '@/data/once/saysDone';
import { useCreateOnce } from '@/navigation/useCreateOnce';

import { findOpenIssues } from '../issues/solveIssues';
import { findProductAt, type Shelf, type StockLocationProduct } from '../shared/productAtLocation';

const mutation = graphql`
  mutation CreateStockLocationIssueRequestMutation(
    $warehouse: String!
    $product_code: String!
    $location_code: String!
    $issue_type: Int!
    $note: String
  ) {
    createStockLocationIssueRequest(
      warehouse: $warehouse
      product_code: $product_code
      location_code: $location_code
      issue_type: $issue_type
      note: $note
    )
  }
`;

interface Issue {
  shelf: Shelf;
  issue_type: StockIssueType;
  note: string;
}

type Recorded = Pick<StockLocationProduct, 'issue_request_id' | 'issue_type'>;

/** Records what is wrong on a shelf, once. Of its issues, the product there tells the latest. */
export const useRecordIssue = () =>
  useCreateOnce<Issue, Recorded>({
    name: 'stock issue',
    what: 'ghi nhận',
    idOf: ({ issue_request_id }) => issue_request_id ?? 0,
    async loadPage({ page }, { shelf }) {
      const product = page === 1 ? await findProductAt(shelf) : null;
      return product ? [product] : [];
    },
    async isOwn({ issue_type, issue_request_id }, sent) {
      if (issue_type !== sent.issue_type) return false;
      // A colleague's may be of the same type. Who isn't shown its note has to take it for the one that was sent.
      const [issue] = issue_request_id ? await findOpenIssues([issue_request_id]) : [];
      return agrees(issue?.note, sent.note);
    },
    async send({ shelf, ...issue }) {
      const answer = await runOperation<CreateStockLocationIssueRequestMutation>(mutation, {
        ...shelf,
        ...issue,
      });
      return saysDone(answer) && { issue_type: issue.issue_type, issue_request_id: null };
    },
  });

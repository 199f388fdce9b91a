import { graphql } from 'relay-runtime';

import type { DeleteProductResearchUnitMutation } from '@/__generated__/DeleteProductResearchUnitMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { findListed } from '@/data/once/findListed';
import { isSame } from '@/data/once/isSame';
import { saysDone } from '@/data/once/saysDone';
import { resultOf, sendOnce } from '@/data/once/sendOnce';

import { isOtherStore } from './form/PriceDraft';
import { holdsPrices, type ProductResearch } from './ProductResearch';
import {
  GetProductsSurveyApi,
  UpdateProductResearchApi,
  type PriceSurveyChanges,
} from './productResearchApi';

const deletion = graphql`
  mutation DeleteProductResearchUnitMutation($id: Int!) {
    deleteProductResearchUnitMutation(id: $id)
  }
`;

async function findSurvey(id: number): Promise<ProductResearch | undefined> {
  const [found] = await findListed(GetProductsSurveyApi, ({ db_id }) => db_id, [id]);
  return found;
}

/** Replaces what an employee has written down. Nobody else can change it, so there is nothing to look out for. */
export const changeSurvey = (seen: ProductResearch, changes: PriceSurveyChanges) =>
  changeOnce<ProductResearch, ProductResearch>({
    name: `change of price survey ${seen.db_id}`,
    content: changes,
    look: () => findSurvey(seen.db_id),
    seen,
    watch: () => null,
    isDone(now) {
      const { competitor_id, store_address, sale_status = now.sale_status } = changes;
      // Of a known competitor no name is sent, but the service may know one.
      const { store_name } = isOtherStore(now.competitor_name) ? changes : now;
      return (
        isSame(now, { competitor_id, store_address, store_name, sale_status }) && holdsPrices(now, changes)
      );
    },
    send: async (now) =>
      saysDone(await UpdateProductResearchApi(seen.uid, changes)) && { ...now, ...changes },
  });

export const removeSurvey = async (id: number) =>
  resultOf(
    await sendOnce({
      name: `removal of price survey ${id}`,
      content: null,
      send: async () => saysDone(await runOperation<DeleteProductResearchUnitMutation>(deletion, { id })),
      findDone: async () => ((await findSurvey(id)) ? null : true),
    }),
  );

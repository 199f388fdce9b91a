import { graphql } from 'relay-runtime';

import type { AdvertisingScreenQuery } from '@/__generated__/AdvertisingScreenQuery.graphql';
import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { BarFrame } from '@/components/frame/BarFrame';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { operation } from '@/data/graphql/operation';
import { ServiceError } from '@/data/ServiceError';
import { useCallQuery } from '@/data/useCallQuery';
import { useRoute } from '@/navigation/useRoute';

import { NoPicture } from '../shared/NoPicture';
import { linesOf, readContracts, type AdvertisingContract } from './AdvertisingContract';

const ask = operation<AdvertisingScreenQuery>(graphql`
  query AdvertisingScreenQuery($code: String!) {
    advertising(code: $code)
  }
`);

async function findContracts(code: { code: string }) {
  const { advertising } = await ask(code);
  try {
    return readContracts(advertising);
  } catch {
    throw new ServiceError();
  }
}

/** The contracts behind an advertising code: who pays how much, and for how long. */
export function AdvertisingScreen() {
  const { code } = useRoute<'AdvertisingScreen'>().params;
  const query = useCallQuery(findContracts, { code });
  return (
    <BarFrame title="Thông tin Quảng cáo">
      <PagedList
        source={listOfQuery(query, query.data, () => null)}
        emptyText="Không tìm thấy quảng cáo nào"
        renderItem={(contract) => <ItemAdvertising contract={contract} />}
      />
    </BarFrame>
  );
}

const ItemAdvertising = ({ contract }: { contract: AdvertisingContract }) => (
  <Card>
    <NoPicture style={{ alignSelf: 'center' }} />
    {linesOf(contract).map(({ label, value }) => (
      <TextValueSpaceBetween key={label} text={label} value={value} containerStyle={{ paddingVertical: 8 }} />
    ))}
  </Card>
);

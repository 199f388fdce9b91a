import { isAlreadyShown } from '@/data/AlreadyShownError';
import { GetMeApi } from '@/data/calls/GetMeApi';
import { useRestQuery } from '@/data/rest/useRestQuery';

import { planogramRacks } from './planogramRacks';
import { RackScreen } from './RackScreen';

const findUser = () => GetMeApi();

/** The racks of the planogram service, for whoever the main service still knows. */
export function PogNewScreen() {
  const { isLoading, error } = useRestQuery(findUser, {});
  return (
    <RackScreen
      title="POG New"
      service={planogramRacks}
      emptyText="Không có dữ liệu"
      skip={isLoading || isAlreadyShown(error)}
    />
  );
}

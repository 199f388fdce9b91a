import { isAlreadyShown } from '@/data/AlreadyShownError';
import { GetMeApi } from '@/data/calls/GetMeApi';
import { useCallQuery } from '@/data/useCallQuery';

import { planogramRacks } from './planogramRacks';
import { RackScreen } from './RackScreen';

const findUser = () => GetMeApi();

/** The racks of the planogram service, for whoever the main service still knows. */
export function PogNewScreen() {
  const { isLoading, error } = useCallQuery(findUser, {});
  return (
    <RackScreen
      title="POG New"
      service={planogramRacks}
      emptyText="Không có dữ liệu"
      skip={isLoading || isAlreadyShown(error)}
    />
  );
}

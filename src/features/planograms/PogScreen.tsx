import { mainRacks } from './mainRacks';
import { RackScreen } from './RackScreen';

export const PogScreen = () => (
  <RackScreen title="POG" service={mainRacks} emptyText="Cửa hàng chưa có POG" />
);

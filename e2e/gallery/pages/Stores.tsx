import { StoreLine } from '@/components/stores/StoreLine';
import { StoreListItem } from '@/components/stores/StoreListItem';

import { Section } from '../Section';

const store = { code: 'HCM001', address: '23 Nguyễn Trãi, phường Bến Thành', district: 'Quận 1' };
const nothing = () => undefined;

export const Stores = () => (
  <>
    <Section name="StoreLine">
      <StoreLine store={null} isSearching hasNoPosition={false} />
      <StoreLine store={store} isSearching={false} hasNoPosition={false} />
      <StoreLine store={store} isSearching={false} hasNoPosition={false} onRetry={nothing} />
      <StoreLine store={store} isSearching={false} hasNoPosition onRetry={nothing} />
      <StoreLine store={null} isSearching={false} hasNoPosition={false} onRetry={nothing} />
    </Section>
    <Section name="StoreListItem">
      <StoreListItem item={store} onPress={nothing} />
      <StoreListItem item={{ ...store, select: true }} onPress={nothing} />
    </Section>
  </>
);

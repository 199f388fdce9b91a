import { useState } from 'react';

import { useChainStores } from '@/components/stores/useChainStores';
import { useRoute } from '@/navigation/useRoute';

import { StorePicker } from './StorePicker';

/** Finds stores of the whole chain by a part of their code. */
export function StoreListScreen() {
  const { params } = useRoute<'StoreList'>();
  const [code, setCode] = useState('');
  return <StorePicker params={params} source={useChainStores(code)} onSearch={setCode} />;
}

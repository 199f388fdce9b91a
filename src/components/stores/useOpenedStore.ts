import { useState } from 'react';

import { useRealStore } from './useRealStore';

/** The store in which a screen was opened: what is begun there is about that one, wherever the phone is taken. */
export function useOpenedStore() {
  const store = useRealStore();
  const [opened] = useState(store);
  return opened;
}

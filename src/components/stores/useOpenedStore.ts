import { useState } from 'react';

import { useAppSelector } from '@/store/hooks';

/** The store in which a screen was opened: what is begun there is about that one, wherever the phone is taken. */
export function useOpenedStore() {
  const store = useAppSelector(({ user }) => user.store);
  const [opened] = useState(store);
  return opened;
}

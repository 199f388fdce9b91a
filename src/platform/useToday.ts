import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';

import { onAppState } from './useIsForeground';

/** The phone's date as "YYYY-MM-DD". */
export const today = () => dayjs().format('YYYY-MM-DD');

/** The same for what a screen shows. One that was left open overnight is drawn anew when it is seen again. */
export const useToday = () => useSyncExternalStore(onAppState, today);

import { os } from '@/platform/os';

/** iOS opens no picker and no other modal while one is still fading out. */
export const afterModal = (next: () => void) => {
  if (os === 'ios') setTimeout(next, 350);
  else next();
};

import { useEffect, useState } from 'react';

import { afterPaint } from '@/platform/afterPaint';

/** Whether what was drawn first has reached the eye. What only joins it then doesn't hold it up. */
export function useIsPainted() {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => afterPaint(() => setPainted(true)), []);
  return isPainted;
}

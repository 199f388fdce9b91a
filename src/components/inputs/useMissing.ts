import { useState } from 'react';

import { systemAlert } from '@/platform/systemAlert';

/** Says that a form isn't filled in yet, and from then on marks the fields that miss something. */
export function useMissing() {
  const [isTold, setIsTold] = useState(false);
  return {
    tell() {
      setIsTold(true);
      void systemAlert('Thông báo', 'Vui lòng nhập đầy đủ thông tin');
    },
    /** What a field says of itself while it has no value. */
    errorOf: (value: unknown, error = 'Chưa nhập') => (isTold && !value ? error : undefined),
  };
}

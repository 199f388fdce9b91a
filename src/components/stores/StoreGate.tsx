import { useState, type ReactNode } from 'react';

import { BarFrame } from '../frame/BarFrame';
import { MissingStore } from './MissingStore';
import { useRealStore } from './useRealStore';

/**
 * Opens a screen once it is known which store the employee works in. It stays open whatever becomes of the store:
 * something may have been typed by then.
 */
export function StoreGate({ children }: { children: ReactNode }) {
  const hasStore = useRealStore() !== null;
  const [isOpen, setIsOpen] = useState(hasStore);
  if (hasStore && !isOpen) setIsOpen(true);
  if (isOpen) return children;
  return (
    <BarFrame title="Cập nhật cửa hàng">
      <MissingStore text="Chức năng này cần biết bạn đang làm việc ở cửa hàng nào" />
    </BarFrame>
  );
}

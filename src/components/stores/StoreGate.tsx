import { useState, type ReactNode } from 'react';

import { useAppSelector } from '@/store/hooks';

import { BarFrame } from '../frame/BarFrame';
import { PageSpinner } from '../states/PageSpinner';
import { MissingStore } from './MissingStore';
import { useRealStore } from './useRealStore';

/**
 * Opens a screen once it is known which store the employee works in: while one is looked for, the last one isn't it. It
 * stays open whatever becomes of the store: something may have been typed by then.
 */
export function StoreGate({ children }: { children: ReactNode }) {
  const hasStore = useRealStore() !== null;
  const isMoving = useAppSelector(({ user }) => user.isLoading || user.canChooseStoreInHome);
  const isKnown = hasStore && !isMoving;
  const [isOpen, setIsOpen] = useState(isKnown);
  if (isKnown && !isOpen) setIsOpen(true);
  if (isOpen) return children;
  return (
    <BarFrame title="Cập nhật cửa hàng">
      {hasStore ? (
        <PageSpinner />
      ) : (
        <MissingStore text="Chức năng này cần biết bạn đang làm việc ở cửa hàng nào" />
      )}
    </BarFrame>
  );
}

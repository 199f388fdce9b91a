import type { Ref } from 'react';
import { useImperativeHandle, useState } from 'react';

export interface SheetHandle {
  open: () => void;
  close: () => void;
}

/** A sheet that its screen opens and closes through a handle. */
export function useSheet(ref?: Ref<SheetHandle>) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  useImperativeHandle(ref, () => ({ open: () => setIsOpen(true), close: () => setIsOpen(false) }), []);
  return { isOpen, close };
}

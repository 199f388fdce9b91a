import type { ReactNode } from 'react';
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { Touchable } from '../Touchable';

interface CollapsibleProps {
  startsOpen?: boolean;
  onToggle?: () => void;
  renderHeader: (isOpen: boolean) => ReactNode;
  renderBody: (isOpen: boolean) => ReactNode;
}

/** A header that opens and closes what lies below it. */
export function Collapsible({ startsOpen = false, onToggle, renderHeader, renderBody }: CollapsibleProps) {
  const [isOpen, setIsOpen] = useState(startsOpen);
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
    onToggle?.();
  };
  return (
    <>
      <Touchable accessibilityState={{ expanded: isOpen }} onPress={toggle}>
        {renderHeader(isOpen)}
      </Touchable>
      {renderBody(isOpen)}
    </>
  );
}

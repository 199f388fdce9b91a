import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { Collapsible } from './Collapsible';
import { SectionHeader } from './SectionHeader';

interface CollapsibleSectionProps extends Omit<ComponentProps<typeof SectionHeader>, 'isOpen'> {
  startsOpen?: boolean;
  children: ReactNode;
}

export const CollapsibleSection = ({ startsOpen = true, children, ...header }: CollapsibleSectionProps) => (
  <View>
    <Collapsible
      startsOpen={startsOpen}
      renderHeader={(isOpen) => <SectionHeader {...header} isOpen={isOpen} />}
      renderBody={(isOpen) => isOpen && children}
    />
  </View>
);

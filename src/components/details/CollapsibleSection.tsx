import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Collapsible } from './Collapsible';
import { SectionHeader } from './SectionHeader';

interface CollapsibleSectionProps {
  title: string;
  startsOpen?: boolean;
  children: ReactNode;
}

export const CollapsibleSection = ({ title, startsOpen = true, children }: CollapsibleSectionProps) => (
  <View>
    <Collapsible
      startsOpen={startsOpen}
      renderHeader={(isOpen) => <SectionHeader title={title} isOpen={isOpen} />}
      renderBody={(isOpen) => isOpen && children}
    />
  </View>
);

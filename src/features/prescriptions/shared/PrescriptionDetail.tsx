import type { ReactNode } from 'react';

import { Card } from '@/components/Card';
import { Facts, type Fact } from '@/components/details/Facts';

import { PrescriptionPhoto } from './PrescriptionPhoto';

interface Props {
  photo: string | null | undefined;
  facts: readonly Fact[];
  /** The prescribed products. */
  children?: ReactNode;
}

/** All that is known of one prescription, whichever service keeps it. */
export const PrescriptionDetail = ({ photo, facts, children }: Props) => (
  <>
    <PrescriptionPhoto uri={photo} height={300} />
    <Card style={{ marginVertical: 12, paddingVertical: 0, gap: 0 }}>
      <Facts facts={facts} />
    </Card>
    {children}
  </>
);

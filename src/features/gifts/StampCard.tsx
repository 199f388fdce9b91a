import type { ReactNode } from 'react';

import { Card } from '@/components/Card';
import { Line } from '@/components/details/Line';
import { Title } from '@/components/Title';

import type { GiftCustomer } from './CustomerStamp';
import { GiftCustomerInfo } from './GiftCustomerInfo';

interface SectionProps {
  title: string;
  children: ReactNode;
}

/** One subject of a page about a customer's gifts. */
export const GiftSection = ({ title, children }: SectionProps) => (
  <>
    <Title role="heading">{title}</Title>
    {children}
  </>
);

interface Props {
  user: GiftCustomer | null | undefined;
  /** The figures, or how their load stands. */
  children: ReactNode;
}

/** A customer, and below it the customer's stamps. */
export const StampCard = ({ user, children }: Props) => (
  <Card style={{ gap: 12 }}>
    {user ? (
      <>
        <GiftCustomerInfo user={user} />
        <Line />
      </>
    ) : null}
    <GiftSection title="Thông tin tem đổi quà">{children}</GiftSection>
  </Card>
);

/*
 * Shows name, department and email as captioned lines. Every field may be missing, so the
 * signed-in user and a request's requester can both be spread into it.
 */
import { Card } from '@/components/Card';

import { Captioned } from './Captioned';

interface Props {
  name?: string | null;
  department?: string | null;
  email?: string | null;
}

/** Who asks for a report. */
export const RequesterCard = ({ name, department, email }: Props) => (
  <Card style={{ marginBottom: 10, gap: 12 }}>
    <Captioned caption="Họ tên" text={name} />
    <Captioned caption="Phòng ban" text={department} />
    <Captioned caption="Email" text={email} />
  </Card>
);

import { Icon, type MaterialIconName } from '@/components/icons/Icon';
import { Colors } from '@/config/theme/Colors';

import type { ModuleStatus } from './moduleStatus';

const badges: Record<ModuleStatus, { glyph: MaterialIconName; color: string }> = {
  added: { glyph: 'check-circle', color: Colors.red2 },
  notAdded: { glyph: 'plus-circle', color: Colors.blue },
  delete: { glyph: 'close-circle-outline', color: Colors.red2 },
};

export const StatusBadge = ({ status, size }: { status: ModuleStatus; size: number }) => (
  <Icon materialIcon={badges[status].glyph} size={size} color={badges[status].color} />
);

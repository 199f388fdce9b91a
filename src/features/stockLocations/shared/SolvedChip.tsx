import { StatusChip } from '@/components/details/StatusChip';
import { Colors } from '@/config/theme/Colors';

export const SolvedChip = () => <StatusChip text="ĐÃ CẬP NHẬT" color={Colors.green_25_172_0} />;

/*
 * Runs walkCheck as an area manager on the Audit NSO tile, passing extra labels in others and
 * leaving findsStore unset.
 */
import { walkCheck } from './walkCheck';

export default walkCheck({
  signedInAs: 'areaManager',
  tile: 'Audit NSO',
  mark: '4 điểm: Bảng hiệu sáng đủ, đúng mẫu',
  notHere: 'Lối vào thông thoáng, có chỗ để xe',
  others: ['Bên trong', '4 điểm: Quầy kệ lắp đủ theo bản vẽ', '3 điểm: Đèn và máy lạnh chạy ổn định'],
  section: 'Bảng hiệu sáng đủ, đúng mẫu',
});

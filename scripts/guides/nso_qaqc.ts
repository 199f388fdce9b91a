/*
 * Runs walkCheck as an area manager on the NSO QAQC tile, without findsStore.
 */
import { walkCheck } from './walkCheck';

export default walkCheck({
  signedInAs: 'areaManager',
  tile: 'NSO QAQC',
  mark: 'Giấy phép treo đúng chỗ',
  notHere: 'Máy tính tiền và máy in hoá đơn chạy tốt',
  section: 'Trước khai trương',
  findsStore: false,
});

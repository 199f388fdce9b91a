/*
 * Runs the shared walkCheck walk as an area manager on the ASP QAQC tile, with findsStore switched
 * off.
 */
import { walkCheck } from './walkCheck';

export default walkCheck({
  signedInAs: 'areaManager',
  tile: 'ASP QAQC',
  mark: 'Thuốc kê đơn để riêng và có đơn lưu',
  notHere: 'Tủ mát từ 2 đến 8 độ, có ghi nhiệt độ hằng ngày',
  section: 'Chuyên môn',
  findsStore: false,
});

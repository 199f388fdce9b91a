import { AppPermission } from '@/config/AppPermission';
import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';

import type { PictureName } from '../shared/pictures/pictures';

interface CatalogueEntry extends MenuHomeEntry {
  icon?: PictureName;
}

export interface CatalogueSection {
  title: string;
  data: readonly CatalogueEntry[];
}

/** Every feature that can be opened from home, in the order in which it is offered. */
export const MENUS_HOME: readonly CatalogueSection[] = [
  {
    title: 'Marketing',
    data: [
      {
        type: 10,
        name: 'POG',
        icon: 'icon_pog',
        width: 45,
        permission: AppPermission.STORE_QUALITY_CONTROL_RACK_PERMISSION,
      },
      { type: 32, name: 'POSM', icon: 'posm', width: 58 },
      { type: 62, name: 'POSM new', icon: 'posm_new', width: 58, permission: 'storePosmNewPermission' },
      { type: 59, name: 'Tạo hình POSM', icon: 'posm_photo', width: 58 },
      {
        type: 61,
        name: 'Report POSM',
        icon: 'posm_report',
        width: 58,
        permission: 'storePosmReportPermission',
      },
      {
        type: 66,
        name: 'Xác nhận \nPOSM',
        icon: 'posm_confirm',
        width: 58,
        permission: 'storePosmConfirmPermission',
      },
      { type: 33, name: 'Tích tem đổi quà', icon: 'ic_gift_tem', width: 58 },
      { type: 49, name: 'Hoàn tiền \n chênh lệch', icon: 'refund', width: 45, permission: 'refundAmount' },
      { type: 51, name: 'Kích hoạt \nvoucher', icon: 'voucher', width: 45 },
    ],
  },
  {
    title: 'Nhân sự',
    data: [
      { type: 1, name: 'Chấm công', icon: 'icon_checkin', width: 45 },
      { type: 28, name: 'Quản lý giờ làm', icon: 'mange_work_hour', width: 45 },
      { type: 11, name: 'Nghỉ phép', icon: 'icon_dayoff', width: 45 },
      {
        type: 17,
        name: 'Xác nhận \n DSKV',
        icon: 'xac_nhan_dskv',
        width: 45,
        permission: AppPermission.CONFIRM_REGIONAL_PHARMACIST,
      },
      {
        type: 21,
        name: 'Lịch sử làm việc',
        icon: 'ic_history_work',
        width: 58,
        permission: 'storeUserWorkingShiftTracking',
      },
      { type: 42, name: 'Vi phạm', icon: 'ico_menu_violate', width: 45 },
      { type: 65, name: 'KPI', icon: 'ic_kpi', width: 45 },
    ],
  },
  {
    title: 'Hỗ trợ cửa hàng',
    data: [
      {
        type: 2,
        name: 'Bảo trì',
        icon: 'icon_maintain',
        width: 58,
        permission: AppPermission.STORE_MAINTAINANCE_REQUEST_PERMISSION,
      },
      {
        type: 16,
        name: 'Kho TLQ',
        icon: 'icon_WH',
        width: 58,
        permission: AppPermission.WARE_HOURSE_ISSUE_REQUEST_PERMISSION,
      },
      {
        type: 44,
        name: 'Store Support Hotline',
        icon: 'hotline',
        width: 30,
        permission: AppPermission.STORE_SUPPORT_HOTLINE_PERMISSION,
      },
      { type: 60, name: 'Đơn thu hộ', icon: 'icon_bill', width: 30 },
      {
        type: 58,
        name: 'Report OOS',
        icon: 'report_oos',
        width: 30,
        permission: AppPermission.STORE_REPORT_OOS_PERMISSION,
      },
      { type: 64, name: 'Delivery Man', icon: 'bgFastDelivery', width: 40 },
      { type: 68, name: 'Store Execution', icon: 'bgCampaign', width: 40 },
      { type: 69, name: 'Check List', icon: 'check_list', width: 40 },
    ],
  },
  {
    title: 'Đơn thuốc',
    data: [{ type: 67, name: 'Tạo đơn thuốc mới', icon: 'create_order', width: 45 }],
  },
  {
    title: 'Đào tạo',
    data: [
      { type: 18, name: 'Điểm danh \nđ.tạo', icon: 'icon_trainging', width: 45 },
      { type: 37, name: 'Đăng ký \nkhoá học', icon: 'student', width: 45 },
      { type: 56, name: 'Lộ trình \nđào tạo', icon: 'training_route', width: 45 },
    ],
  },
  {
    title: 'Thị trường',
    data: [
      { type: 4, name: 'Sản phẩm', icon: 'icon_product', width: 54 },
      { type: 24, name: 'Giá thị trường', icon: 'market_price', width: 58 },
      { type: 36, name: 'Hàng cận date', icon: 'noun_exchange', width: 58 },
      { type: 46, name: 'Visitor', icon: 'visitor', width: 45 },
      { type: 50, name: 'Tìm tồn kho \nlân cận', icon: 'stock_nearby', width: 45 },
    ],
  },
  {
    title: 'Báo cáo',
    data: [
      { type: 8, name: 'Báo cáo', icon: 'icon_report', width: 40, permission: 'biReport' },
      {
        type: 20,
        name: 'Thông tin CH',
        icon: 'ic_store_report',
        width: 58,
        permission: AppPermission.STORE_SALE_PERMISSION,
      },
      { type: 39, name: 'BI Request', icon: 'ic_bi_request', width: 45 },
    ],
  },
  {
    title: 'Bất động sản',
    data: [
      { type: 40, name: 'Mặt bằng', icon: 'ic_matbang', width: 45 },
      { type: 14, name: 'Giới thiệu mặt bằng', icon: 'bi_request', width: 45 },
      { type: 57, name: 'Cửa hàng đối thủ', icon: 'competitor_store', width: 45 },
    ],
  },
  {
    title: 'Kho',
    data: [
      { type: 34, name: 'Quét nhà kho', icon: 'ic_scan_wh', width: 58 },
      { type: 43, name: 'Stock Location', icon: 'stock_location', width: 45 },
      { type: 47, name: 'Scan tote', icon: 'ico_scan_tote', width: 45 },
      { type: 5, name: 'TF tracking', icon: 'icon_tf', width: 54 },
      { type: 23, name: 'Tote Delivery', icon: 'tote_delivery', width: 54 },
    ],
  },
  {
    title: 'Kiểm kê',
    data: [
      {
        type: 48,
        name: 'Kiểm kê mới',
        icon: 'icon_checksum',
        width: 50,
        permission: AppPermission.GET_STORE_AUDIT,
      },
      {
        type: 6,
        name: 'QAQC',
        icon: 'icon_qaqc',
        width: 45,
        permission: AppPermission.STORE_QUALITY_CONTROL_PERMISSION,
      },
      {
        type: 15,
        name: 'Xác nhận k.toán',
        icon: 'ic_audit',
        width: 45,
        permission: AppPermission.COMPLETE_FINANCE_CHECK_INVENTORY_AREA,
      },
      { type: 35, name: 'ASM QAQC', icon: 'asm_qaqc', width: 45, permission: 'storeASMQualityControl' },
      {
        type: 38,
        name: 'Audit NSO',
        icon: 'ico_menu_audit_nso',
        width: 45,
        permission: 'startStoreNSOQualityControl',
      },
      { type: 52, name: 'ASP QAQC', icon: 'asp_qaqc', width: 45, permission: 'storeASPQualityControl' },
      { type: 53, name: 'NSO QAQC', icon: 'nso_qaqc', width: 45 },
    ],
  },
];

/** The one entry that people from outside the company find in the catalogue row. */
export const MENU_OUTSIDER: MenuHomeEntry = {
  type: 25,
  name: 'Quảng cáo',
  icon: 'advertising',
  width: 58,
};

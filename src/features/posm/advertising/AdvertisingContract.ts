import { dateText } from '@/components/utils/dateText';

type Value = string | number | null;

/** What an advertising space is let for, in the service's own words. */
export type AdvertisingContract = Partial<Record<keyof typeof labels, Value>>;

const labels = {
  AdsId: 'Mã Quảng Cáo:',
  Status: 'Trạng Thái:',
  Ad_Type: 'Loại Quảng Cáo:',
  Ad_Type_Description: 'Mô tả Loại quảng cáo:',
  CustomerId: 'Mã Khách Hàng:',
  Store_ID: 'Mã Cửa Hàng:',
  ManufacturerCode: 'Mã Nhà Sản Xuất:',
  Brand: 'Thương Hiệu:',
  CampaignCode: 'Mã Chiến Dịch:',
  StandardFee: 'Phí Tiêu Chuẩn:',
  Standard_Fee_Per_m2: 'Phí Tiêu Chuẩn Mỗi m2:',
  ActualFree: 'Phí Thực :',
  Discount: 'Giảm Giá:',
  Total_Fee: 'Tổng Phí:',
  PaymentType: 'Loại Thanh Toán:',
  FromDate: 'Từ ngày:',
  ToDate: 'Đến ngày:',
  IsStopped: 'Đã Kết Thúc:',
  MainSub: 'MainSub:',
  TermLC: 'TermLC:',
} as const;

const fee = (value: Value) => `${value} vnđ`;
const time = (value: Value) => dateText(String(value), 'DD/MM/YYYY HH:mm');

/** Fields that aren't shown as they come. */
const formats: { [Field in keyof typeof labels]?: (value: Value) => string } = {
  StandardFee: fee,
  Standard_Fee_Per_m2: fee,
  ActualFree: fee,
  Discount: fee,
  Total_Fee: fee,
  FromDate: time,
  ToDate: time,
  IsStopped: (value) => (Number(value) === 0 ? 'Chưa kết thúc' : 'Đã kết thúc'),
};

/** The lines of a contract's card; empty where the service says nothing. */
export const linesOf = (contract: AdvertisingContract) =>
  (Object.keys(labels) as (keyof typeof labels)[]).map((field) => {
    const value = contract[field] ?? null;
    const format = formats[field] ?? String;
    return { label: labels[field], value: value === null ? '' : format(value) };
  });

/** The service writes one contract, or a list of them. It throws where the text can't be read. */
export function readContracts(text: string | null | undefined): AdvertisingContract[] {
  const read = (text ? JSON.parse(text) : null) as
    AdvertisingContract | (AdvertisingContract | null)[] | null;
  return [read].flat().filter((contract) => contract !== null);
}

import { NOT_SOLD, REASON_PRODUCT, REASONS_WITH_PRODUCT, SOLD } from '@/config/prescriptionCodes';
import type { CatalogueProduct } from '@/features/products/shared/searchCatalogue';

import type { PrescribedProduct, ReadPrescription } from '../../prescriptionApi';

export interface ProductUnit {
  unit?: string | null;
}

/** A prescribed product while its prescription is being written. */
export interface PrescriptionLine {
  /** The chain's own code; empty until the product was found in the catalogue. */
  sku: string;
  name: string;
  quantity: string;
  status: number;
  reasonStatus: number;
  reason: string;
  image: string;
  unit_smallest?: string;
  productVariants?: readonly ProductUnit[];
  productVariantSelect?: ProductUnit;
}

export const newLine: PrescriptionLine = {
  sku: '',
  name: '',
  quantity: '',
  status: SOLD,
  reasonStatus: 0,
  reason: '',
  image: '',
};

/** A text with two numbers doesn't say which of them is the quantity. */
export function quantityIn(text: string) {
  const [quantity = '', ...others] = text.match(/\d+/g) ?? [];
  return others.length === 0 ? quantity : '';
}

const defaultUnits = ['Hộp', 'Vỉ', 'Viên', 'Chai', 'Tuýp', 'Ống', 'Gói'].map((unit) => ({ unit }));

/** "2 hộp" -> "Hộp". A text with two units doesn't say which of them the quantity is in. */
function unitIn(text: string): ProductUnit | undefined {
  const words = text
    .normalize('NFC')
    .toLocaleLowerCase('vi')
    .split(/\P{L}+/u);
  const [found, ...others] = defaultUnits.filter(({ unit }) => words.includes(unit.toLocaleLowerCase('vi')));
  return others.length === 0 ? found : undefined;
}

export function lineOfRead({
  name,
  quantity,
}: NonNullable<ReadPrescription['products']>[number]): PrescriptionLine {
  const text = String(quantity ?? '');
  return {
    ...newLine,
    name: name ?? '',
    quantity: quantityIn(text),
    productVariantSelect: unitIn(text),
  };
}

/** What a product is counted in as long as nobody says anything else. */
const usualUnit = ({ productVariants = [], unit_smallest }: PrescriptionLine) =>
  productVariants.find(({ unit }) => unit === unit_smallest) ?? productVariants[0];

/**
 * The line with a product of the catalogue, in the smallest unit. Where there is a quantity or a unit already, two boxes
 * must not become two pills: the unit stays, or has to be chosen.
 */
export function withProduct(line: PrescriptionLine, product: CatalogueProduct): PrescriptionLine {
  const units = product.productVariants ?? [];
  const said = line.productVariantSelect?.unit;
  const found = {
    ...line,
    sku: product.erp_sku ?? '',
    name: product.name ?? '',
    image: product.images?.[0] ?? '',
    unit_smallest: product.smallest_unit?.web_name ?? '',
    productVariants: units,
    reason: '',
    reasonStatus: 0,
  };
  const keepsUnit = line.quantity !== '' || said !== usualUnit(line)?.unit;
  return {
    ...found,
    productVariantSelect: keepsUnit ? units.find(({ unit }) => unit === said) : usualUnit(found),
  };
}

export const withStatus = (line: PrescriptionLine, status: number): PrescriptionLine =>
  status === SOLD ? { ...line, status, reason: '', reasonStatus: 0 } : { ...line, status };

export const withReason = (line: PrescriptionLine, reasonStatus: number): PrescriptionLine => ({
  ...line,
  reasonStatus,
  reason: REASON_PRODUCT[reasonStatus] ?? '',
});

export const unitsOf = ({ productVariants }: PrescriptionLine): readonly ProductUnit[] =>
  productVariants?.length ? productVariants : defaultUnits;

/** What was sold has a code, and so has what the chain sells but could not sell this time. */
export const checkValidateStatusAndP = ({ sku, status, reasonStatus }: PrescriptionLine) =>
  sku !== '' || !(status === SOLD || (status === NOT_SOLD && REASONS_WITH_PRODUCT.includes(reasonStatus)));

export type LineErrors = Partial<Record<'sku' | 'name' | 'quantity' | 'unit' | 'reason', string>>;

function quantityError(quantity: string) {
  if (!quantity) return 'Bạn phải nhập số lượng';
  if (!/^[+-]?\d+$/.test(quantity)) return 'Số lượng không hợp lệ';
  return Number(quantity) > 0 ? undefined : 'Số lượng phải lớn hơn 0';
}

/** What is still wrong with a line, by its field. */
export const errorsOf = (line: PrescriptionLine): LineErrors => ({
  name: line.name ? undefined : 'Bạn phải nhập tên đơn thuốc',
  quantity: quantityError(line.quantity),
  reason: line.status === NOT_SOLD && !line.reason ? 'Bạn phải chọn lí do' : undefined,
  unit: line.productVariantSelect ? undefined : 'Bắt buộc phải chọn đơn vị',
  sku: checkValidateStatusAndP(line) ? undefined : 'Bắt buộc phải chọn mã P',
});

export const sentProduct = (line: PrescriptionLine): PrescribedProduct => ({
  sku: line.sku,
  name: line.name,
  quantity: line.quantity,
  status: line.status,
  reason: line.reason,
  image: line.image,
  unit: line.productVariantSelect?.unit ?? '',
  unit_smallest: line.unit_smallest,
});

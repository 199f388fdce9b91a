import { Refusal } from '../../replies';
import { perWorld, type World } from '../../world/createWorld';

interface Voucher {
  code: string;
  expires: string;
  /** Who may use it; some belong to whoever brings them. */
  owner: string | null;
  /** Where and for whom it was activated. */
  activated: { store_id: number; phone: string | null } | null;
}

/** Every fifth has been activated before, every seventh has expired. */
export const vouchersOf = perWorld((world): Voucher[] =>
  Array.from({ length: 60 }, (_, index) => ({
    code: `TVN${100_001 + index}`,
    expires: world
      .now()
      .add(index % 7 === 6 ? -3 : 30, 'day')
      .format('YYYY-MM-DD'),
    owner: index % 3 === 2 ? `0903${String(100_000 + index * 7).slice(-6)}` : null,
    activated: index % 5 === 4 ? { store_id: 102, phone: null } : null,
  })),
);

export function activateVoucher(
  world: World,
  { store_id, code, phone }: { store_id: number; code: string; phone?: string | null },
) {
  const voucher = vouchersOf(world).find((known) => known.code === code);
  if (!world.stores.some(({ db_id }) => db_id === store_id)) throw new Refusal('Không tìm thấy cửa hàng');
  if (!voucher) throw new Refusal('Voucher không tồn tại');
  if (voucher.activated) throw new Refusal('Voucher đã được kích hoạt trước đó');
  if (voucher.expires < world.now().format('YYYY-MM-DD')) throw new Refusal('Voucher đã hết hạn');
  if (phone && !/^0\d{9}$/.test(phone)) throw new Refusal('Số điện thoại không hợp lệ');
  if (voucher.owner && phone && voucher.owner !== phone)
    throw new Refusal('Voucher này thuộc về một số điện thoại khác');
  voucher.activated = { store_id, phone: phone || null };
  return true;
}

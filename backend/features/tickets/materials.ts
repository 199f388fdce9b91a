/** What maintainers take from the stores' own inventory. */
export const materials = [
  'Bóng đèn LED 18W',
  'Bóng đèn LED tuýp 1m2',
  'Ổ cắm điện 3 chấu',
  'Dây điện 2.5mm (mét)',
  'Cầu dao 32A',
  'Gas máy lạnh R32 (kg)',
  'Tụ quạt máy lạnh',
  'Ống nước 21mm (mét)',
  'Vòi nước inox',
  'Ổ khoá cửa cuốn',
  'Remote cửa cuốn',
  'Pin AA',
  'Mica trong 3mm (tấm)',
  'Bản lề tủ kính',
  'Keo silicone',
].map((itemName, index) => ({ itemId: `VT${String(index + 1).padStart(4, '0')}`, itemName }));

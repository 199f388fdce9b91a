/** What a scanned text says of the goods: date and batch, where it is "code;batch;date", else the text itself. */
export function getSeparateShipmentAndDate(barcode: string | null | undefined) {
  const parts = (barcode ?? '').split(';');
  const [, shipment, date] = parts.length === 3 ? parts : [];
  return shipment && date ? `${date} - ${shipment}` : barcode || 'Không có thông tin';
}

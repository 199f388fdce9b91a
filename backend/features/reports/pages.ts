/*
 * Draws what the report routes send: HTML pages with an SVG bar chart, a refusal page, and a small
 * PDF written by hand. The HTML goes through the shared page function, and the PDF is put together
 * as text whose length gives the offsets in its cross-reference table.
 */
import { Reply } from '../../replies';
import { page } from '../account/pages';

interface Figure {
  label: string;
  /** In million đồng. */
  value: number;
}

/** A chart of bars, each with its value. */
function chart(figures: readonly Figure[]) {
  // At least one value has to be above zero, or the division below gives NaN heights.
  const most = Math.max(...figures.map(({ value }) => value));
  const bars = figures.map(({ label, value }, index) => {
    // The tallest bar is 120 high and all stand on y = 150. With 80 as the highest, a value of 60
    // gives a height of 90, a top at 60 and its number at 52. Each bar has a slot of 48, with 6
    // free on either side.
    const height = Math.round((value / most) * 120);
    const x = index * 48;
    return `<rect x="${x + 6}" y="${150 - height}" width="36" height="${height}" rx="4" fill="#3268ad"/>
      <text x="${x + 24}" y="${142 - height}">${value}</text><text x="${x + 24}" y="168">${label}</text>`;
  });
  return `<svg viewBox="0 0 ${figures.length * 48} 176" font-size="12" text-anchor="middle" fill="#30333a">
    ${bars.join('')}</svg>`;
}

export const reportPage = (title: string, text: string, figures: readonly Figure[]) =>
  page(`<h1>${title}</h1><p>${text}</p>${chart(figures)}<p>Đơn vị: triệu đồng</p>`);

/** With the frame of the back office round it, which the app takes away. */
export const salesPage = (code: string, figures: readonly Figure[]) =>
  page(`
<header class="main-header">Talvenoria Back Office</header>
<div class="content-wrapper">
  <h1>Doanh thu ${code}</h1>
  ${chart(figures)}
  <p>Đơn vị: triệu đồng</p>
  <a href="/back-office/files/${code}.pdf" onclick="ReactNativeWebView.postMessage(this.href); return false">
    Xem bản PDF
  </a>
</div>
<footer class="main-footer">Phòng Phân tích dữ liệu</footer>`);

export function refusedPage(reason: string, status = 403) {
  // Body and headers come from the ordinary page; only the status differs.
  const { body, headers } = page(`<h1>Không thể xem trang này</h1><p>${reason}</p>`);
  return new Reply(body, headers, status);
}

/** One page with one line. */
export function pdf(line: string) {
  // The parentheses delimit the PDF string, so the line must hold no backslash or unpaired
  // parenthesis. It must be ASCII too, since Length below counts characters where PDF wants bytes.
  const text = `BT /F1 24 Tf 60 760 Td (${line}) Tj ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // Taken before the object is appended, so it points at the object's first byte: the header has
    // 9 characters, so object 1 is at 0000000009. Each entry must be exactly 20 bytes long, hence
    // the padding and the space before the line break.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  // The 6 stands for the five objects and the free entry 0. It is repeated as Size in the trailer,
  // so another object means changing both.
  const table = `xref\n0 6\n0000000000 65535 f \n${places.join('')}`;
  // The table follows the objects directly, so the length of file is also the offset at which the
  // table starts.
  const body = `${file}${table}trailer\n<< /Size 6 /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return new Reply(body, { 'Content-Type': 'application/pdf' });
}

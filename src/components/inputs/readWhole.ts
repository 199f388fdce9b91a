/** The whole number in a pasted text, whose decimals don't join it: "1.250.000,00 đ" -> "1250000" */
export function readWhole(text: string) {
  const grouped = /^\D*[1-9]\d{0,2}([.,])\d{3}(?:\1\d{3})*(?!\d)/.exec(text)?.[0];
  return (grouped ?? text.replace(/(\d)[.,]\d.*/s, '$1')).replace(/\D/g, '');
}

/**
 * Writes a PDF by hand: text operators form the page's content, five objects hold it, and a table
 * lists where each object starts. Characters outside printable ASCII become `?`, and brackets and
 * backslashes are escaped.
 */
const literal = (text: string) => `(${text.replace(/[^ -~]/g, '?').replace(/[\\()]/g, '\\$&')})`;

const write = (text: string, size: number, x: number, y: number) =>
  `BT /F1 ${size} Tf ${x} ${y} Td ${literal(text)} Tj ET`;

/** One A4 page with a title and rows of label and value. ASCII only, so that lengths are byte counts. */
export function pdf(title: string, rows: [label: string, value: string][]) {
  const content = [
    '1 0.8 0.02 rg 0 752 595 90 re f 0 g',
    write(title, 24, 56, 788),
    ...rows.flatMap(([label, value], index) => [
      write(label, 12, 56, 710 - index * 24),
      write(value, 12, 340, 710 - index * 24),
    ]),
  ].join('\n');
  // An object's number is its position plus one, and references such as `5 0 R` rely on this
  // order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F1 4 0 R >> >> /Contents 5 0 R >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
  ];

  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [index, object] of objects.entries()) {
    // The offset is taken before the object is added. Each table entry must be exactly 20 bytes,
    // hence the blank before the line break.
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  return `${file}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

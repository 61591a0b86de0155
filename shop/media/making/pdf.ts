/** Helvetica has the Turkish letters, but its standard encoding lacks them; they take places that the texts don't need. */
const EXTRA_LETTERS = { ğ: 'gbreve', Ğ: 'Gbreve', ş: 'scedilla', Ş: 'Scedilla', ı: 'dotlessi', İ: 'Idotaccent' };
/**
 * The extra letters take the codes from here on, in the order of `EXTRA_LETTERS`: ğ is 128 and İ
 * is 133. The font's /Differences array lists the glyph names in the same order.
 */
const FIRST_EXTRA = 128;

const encoded = (line: string) =>
  Buffer.from(
    [...line].map((letter) => {
      const extra = Object.keys(EXTRA_LETTERS).indexOf(letter);
      // Other letters keep their Unicode number, which has to be their WinAnsi code as well, as it
      // is for ç and ü. So "ş" gives 130, written as 82.
      return extra < 0 ? letter.charCodeAt(0) : FIRST_EXTRA + extra;
    }),
  ).toString('hex');

const drawing = ([title = '', ...paragraphs]: string[]) => {
  // Breaks a paragraph at spaces into lines of at most 55 characters; the empty string leaves a
  // blank line after it.
  const lines = paragraphs.flatMap((text) => [...(text.match(/\S.{0,54}(?= |$)/g) ?? []), '']);
  return `BT /F 20 Tf 40 540 Td <${encoded(title)}> Tj /F 12 Tf 18 TL T* ${lines.map((line) => `<${encoded(line)}> '`).join(' ')} ET`;
};

/** A document of A5 pages, each a title followed by paragraphs. */
export const pdf = (pages: string[][]) => {
  const differences = Object.values(EXTRA_LETTERS).map((name) => `/${name}`);
  // An object's number is its position plus one, so the pages' references start at 4 because three
  // objects precede them.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${4 + 2 * index} 0 R`).join(' ')}] >>`,
    `<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding << /BaseEncoding /WinAnsiEncoding /Differences [${FIRST_EXTRA} ${differences.join(' ')}] >> >>`,
    ...pages
      .map(drawing)
      .flatMap((stream, index) => [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 420 595] /Resources << /Font << /F 3 0 R >> >> /Contents ${5 + 2 * index} 0 R >>`,
        `<< /Length ${stream.length} >>\nstream\n${stream}\nendstream`,
      ]),
  ];
  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [index, object] of objects.entries()) {
    // The offset is taken before the object is added. Characters count as bytes here, which holds
    // because the hex strings keep the file ASCII.
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  return `${file}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
};

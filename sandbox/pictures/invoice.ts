import { paint, text } from './paint';

const ink = '#9C5223';
const title = '电子发票（演示）';

const rowsOf = (number: string, cents: number) => [
  ['发票号码', `2533${number.padStart(12, '0')}`],
  ['销售方', '阿禾全球好物'],
  ['项目名称', '商品一批'],
  ['价税合计', `${(cents / 100).toFixed(2)}元`],
];

export const invoicePicture = (number: string, cents: number) => {
  const rows = rowsOf(number, cents).map(([label, value], index) => {
    const top = 130 + index * 70;
    return `<rect x="50" y="${top}" width="700" height="70" fill="none" stroke="${ink}"/><path d="M230 ${top}v70" stroke="${ink}"/>
      ${text(label!, 140, top + 44, 24, ink, { weight: 500 })}${text(value!, 260, top + 44, 24, '#333', { anchor: 'start', weight: 500 })}`;
  });
  return paint(
    800,
    480,
    `<rect width="800" height="480" fill="#FFFDF8"/>${text(title, 400, 76, 38, ink)}
    <path d="M240 94h320M240 100h320" stroke="${ink}" stroke-width="2"/>${rows.join('')}
    <ellipse cx="640" cy="385" rx="95" ry="62" fill="none" stroke="#E0142C" stroke-width="5"/>${text('演示专用章', 640, 395, 28, '#E0142C')}`,
  );
};

/** The same as a document of one page, in the Chinese type that readers bring along. */
export function invoiceDocument(number: string, cents: number) {
  const lines = [title, ...rowsOf(number, cents).map((row) => row.join('：'))];
  const written = lines.map((line) => `<${Buffer.from(line, 'utf16le').swap16().toString('hex')}> Tj T*`);
  const page = `BT /F 18 Tf 36 TL 40 190 Td ${written.join(' ')} ET`;
  const font = '/Type/Font/BaseFont/STSong-Light';
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 480 240]/Contents 4 0 R/Resources<</Font<</F 5 0 R>>>>>>',
    `<</Length ${page.length}>>\nstream\n${page}\nendstream`,
    `<<${font}/Subtype/Type0/Encoding/UniGB-UCS2-H/DescendantFonts[6 0 R]>>`,
    `<<${font}/Subtype/CIDFontType0/CIDSystemInfo<</Registry(Adobe)/Ordering(GB1)/Supplement 2>>/FontDescriptor 7 0 R>>`,
    '<</Type/FontDescriptor/FontName/STSong-Light/Flags 6/FontBBox[0 -200 1000 900]/ItalicAngle 0/Ascent 880/Descent -120/CapHeight 880/StemV 93>>',
  ];
  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  objects.forEach((object, index) => {
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  });
  const trailer = `trailer\n<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`;
  return new TextEncoder().encode(file + table + trailer);
}

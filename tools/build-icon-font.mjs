// Builds the app's icon font (icomoon.ttf), its glyph table (glyphs.json), the type of all icon names (glyphNames.ts)
// and the icon set's licence text.
//
//   node build-icon-font.mjs [output folder]
//
// Needs these development packages beside it: @phosphor-icons/core 2.1.1, svgicons2svgfont 15.0.1,
// svg2ttf 6.1.0, svgpath 2.7.0. The same input gives the same files, byte for byte.
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';
import svgpath from 'svgpath';

const FAMILY = 'icomoon';
const EM = 1024; // units of the font's square
const ARTWORK_SIZE = 256; // units of the artwork's square
const FIRST_CODE = 0xe900; // private use area: ordinary text in this family falls through to the system font

// Glyph name: artwork, with its weight in front when it isn't "regular". A name with an ending is a file of tools/drawings/.
// Codes follow this order. The first ten keep theirs; add new glyphs at the end.
const GLYPHS = {
  gift: 'gift',
  globe: 'globe',
  spinner: 'spinner',
  'circle-check': 'check-circle',
  barcode: 'barcode',
  'customer-service': 'headset',
  untitled: 'text-aa',
  untitled1: 'text-t',
  untitled2: 'textbox',
  nobleach: 'drop-slash',
  add: 'plus',
  'add-to-cart': 'shopping-cart-simple',
  'arrow-down': 'caret-down',
  'arrow-up': 'caret-up',
  'back-arrow': 'arrow-left',
  basket: 'basket.svg',
  border: 'square',
  category: 'squares-four',
  check: 'check',
  'chevron-right': 'caret-right',
  close: 'x',
  country: 'flag',
  coupon: 'ticket',
  'Delivery-Truck': 'truck-trailer',
  delivery: 'truck',
  'down-arrow': 'arrow-down',
  edit: 'pencil-simple',
  eye: 'eye',
  'eye-blocked': 'eye-slash',
  'favourite-empty': 'heart',
  'favourite-full': 'fill/heart-fill',
  'filter-icon': 'funnel',
  'final-laundry': 'washing-machine',
  home: 'house',
  'iade-et': 'arrow-u-up-left',
  info: 'info',
  iptaledildi: 'x-circle',
  m: 'list',
  mail: 'envelope-simple',
  map: 'map-trifold',
  medal: 'medal',
  'next-arrow': 'arrow-right',
  noaddress: 'map-pin-line',
  nocoupon: 'receipt-x',
  phone: 'phone',
  'picker-icon': 'caret-down',
  pin: 'map-pin',
  'product-installment': 'credit-card',
  'product-return': 'arrow-counter-clockwise',
  'product-store': 'storefront',
  'product-tag': 'tag',
  question: 'question',
  remove: 'minus',
  'right-arrow': 'caret-right',
  roadmap: 'signpost',
  search: 'magnifying-glass',
  share: 'share-network',
  'siparisonay-email': 'envelope-open',
  'siparisonay-kargo': 'package',
  'siparisonay-sms': 'chat-text',
  'sort-icon': 'sort-ascending',
  store: 'buildings',
  trash: 'trash',
  'up-arrow': 'arrow-up',
  user: 'user',
  'view-01': 'rows',
  'view-02': 'columns',
  whatsapp: 'whatsapp-logo',
  whatsnext01: 'clock-countdown',
  'yukari-ck': 'arrow-line-up',
  hamburger: 'list',
  bell: 'bell',
};

const artworkRoot = path.join(path.dirname(createRequire(import.meta.url).resolve('@phosphor-icons/core')), '..');

const fileOf = (artwork) => {
  if (artwork.endsWith('.svg')) return path.join(import.meta.dirname, 'drawings', artwork);
  return `${path.join(artworkRoot, 'assets', artwork.includes('/') ? artwork : `regular/${artwork}`)}.svg`;
};

const glyphs = Object.entries(GLYPHS).map(([name, artwork], position) => {
  return { name, file: fileOf(artwork), position, code: FIRST_CODE + position };
});

async function buildFont() {
  const font = new SVGIcons2SVGFontStream({ fontName: FAMILY, fontHeight: EM, normalize: true, descent: 64, log() {} });
  let svg = '';
  font.on('data', (part) => {
    svg += part;
  });
  const finished = new Promise((resolve, reject) => font.on('finish', resolve).on('error', reject));
  for (const { name, file, code } of glyphs) {
    const outline = fs.createReadStream(file);
    outline.metadata = { name, unicode: [String.fromCodePoint(code)] };
    font.write(outline);
  }
  font.end();
  await finished;
  return svg2ttf(svg, { ts: 0 }).buffer;
}

function glyphRecord({ name, file, position, code }) {
  const paths = [...fs.readFileSync(file, 'utf8').matchAll(/ d="([^"]+)"/g)].map(([, outline]) =>
    svgpath(outline)
      .scale(EM / ARTWORK_SIZE)
      .round(1)
      .toString(),
  );
  return { icon: { paths, attrs: [], isMulticolor: false, tags: [name], grid: 0 }, properties: { id: position, name, code } };
}

const table = {
  IcoMoonType: 'selection',
  icons: glyphs.map(glyphRecord),
  height: EM,
  metadata: { name: FAMILY },
  preferences: { fontPref: { prefix: 'icon-', metadata: { fontFamily: FAMILY, majorVersion: 1, minorVersion: 0 } } },
};

const output = process.argv[2] ?? '.';
fs.mkdirSync(output, { recursive: true });
fs.writeFileSync(path.join(output, 'icomoon.ttf'), await buildFont());
fs.writeFileSync(path.join(output, 'glyphs.json'), `${JSON.stringify(table, null, 2)}\n`);
const names = glyphs.map(({ name }) => `\n  | '${name}'`).join('');
fs.writeFileSync(path.join(output, 'glyphNames.ts'), `/** Every icon of the font. */\nexport type GlyphName =${names};\n`);
fs.copyFileSync(path.join(artworkRoot, 'LICENSE'), path.join(output, 'icomoon-LICENSE.txt'));
console.log(`${glyphs.length} glyphs`);

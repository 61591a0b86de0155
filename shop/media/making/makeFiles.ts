/** Makes the files under `pictures` that aren't photographs: `npx tsx shop/media/making/makeFiles.ts`. */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { CARDS, logoFile } from '@/shop/catalogue/instalments';
import { AGREEMENTS, documentFile, FAST_SIGN_IN_CONSENTS } from '@/shop/content/documents';
import { PICTURES } from '@/shop/media/sized';
import { SHOP_NAME } from '@/shop/pages/layout';
import { LANGUAGES, t } from '@/shop/values/text';
import { pdf } from './pdf';

const NOTICE = t(
  'Bu belge bir tanıtım mağazası için yazılmıştır; hukuki geçerliliği yoktur.',
  'This document was written for a demonstration shop and binds nobody.',
);
/**
 * The position gives the file its name: 'chinos-sand' is third and becomes old/3.jpg, the picture
 * that the trousers have in `ARTICLES` of the old orders. Reordering the list puts wrong pictures
 * on those articles.
 */
const OLD_ORDERS = [
  'oxford-shirt-chalk',
  'lambswool-jumper-oat',
  'chinos-sand',
  'dot-shift-dress-ink',
  'bath-towel-set-dusk',
  'stripe-cushion-clay',
];

const save = async (name: string, content: string | Buffer) => {
  // Names such as icons/gift.png bring a folder with them, which may not exist yet. With
  // `recursive`, a folder that is already there is no error.
  await mkdir(dirname(join(PICTURES, name)), { recursive: true });
  await writeFile(join(PICTURES, name), content);
};

const png = (svg: string, width: number) => sharp(Buffer.from(svg)).resize(width).png().toBuffer();

const logo = (name: string, colour: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 80"><rect width="240" height="80" rx="12" fill="${colour}"/>
<text x="120" y="52" text-anchor="middle" font-family="sans-serif" font-weight="bold" font-size="34" fill="#fff">${name}</text></svg>`;

const makeFiles = async () => {
  for (const [name, title, gist] of Object.values({ ...AGREEMENTS, ...FAST_SIGN_IN_CONSENTS })) {
    // Makes one page for each language in a single file. The first string of a page becomes its
    // large title and the other three its paragraphs.
    await save(
      documentFile(name),
      pdf(LANGUAGES.map((language) => [title[language], SHOP_NAME, gist[language], NOTICE[language]])),
    );
  }
  for (const { name, colour } of CARDS) await save(logoFile(name), await png(logo(name, colour), 240));
  for (const name of ['truck', 'gift']) {
    const drawing = await readFile(require.resolve(`@phosphor-icons/core/light/${name}-light.svg`), 'utf8');
    // A drawing rendered by itself has no surrounding text to take `currentColor` from, so the
    // grey is written in before scaling.
    await save(`icons/${name}.png`, await png(drawing.replace('currentColor', '#616260'), 96));
  }
  for (const [index, key] of OLD_ORDERS.entries()) {
    // The product photographs must already be in place, as this script only reads them.
    const picture = sharp(join(PICTURES, `products/${key}-front.jpg`));
    await save(`old/${index + 1}.jpg`, await picture.resize(320).modulate({ saturation: 0.7 }).toBuffer());
  }
};

void makeFiles();

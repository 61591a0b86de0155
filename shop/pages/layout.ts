import type { Context } from '@/shop/http/context';
import { TOKEN_FIELD } from '@/shop/session/visit';
import { type Text, t } from '@/shop/values/text';
import { type Content, html, scriptValue } from './html';

interface Page {
  title: Text | string;
  body: Content;
  /** Runs when the page stands; may use `$` and `shop.post(message)`. */
  script?: Content;
}

export const SHOP_NAME = 'Belisa Nilo';

const LINKS: [path: string, label: Text][] = [
  ['/hakkimizda/', t('Hakkımızda', 'About Us')],
  ['/stores/', t('Mağazalar', 'Stores')],
  ['/sss/', t('Sıkça Sorulan Sorular', 'Questions')],
  ['/iletisim/', t('İletişim', 'Contact')],
];

/** A page without the site round it: those of other companies, videos, banners. */
export const barePage = ({ language, allowedOrigins }: Context, { title, body, script }: Page) => html`<!doctype html>
<html lang="${language}">
<head><script>frameElement?.beforeContent?.(window)</script>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<link rel="icon" href="data:,">
<link rel="stylesheet" href="/static/shop.css">
<script src="/static/jquery.js"></script>
<script src="/static/shop.js" data-origins="${allowedOrigins.join(' ')}"></script>
</head>
<body>
${body}
${script && html`<script>${script}</script>`}
</body>
</html>`;

/** A page of the site. Those of the checkout also tell the app their address when they have loaded. */
export const page = (context: Context, { title, body, script, checkout }: Page & { checkout?: boolean }) =>
  barePage(context, {
    title,
    body: html`<header class="header${checkout && ' checkout__header'}">
  <a class="logo" href="/">${SHOP_NAME.toUpperCase()}</a>
  <a href="/baskets/basket/">${t('Sepet', 'Basket')}</a>
</header>
<main>${body}</main>
<footer class="footer${checkout && ' checkout__footer'}">
  ${LINKS.map(([path, label]) => html`<a href="${path}">${label}</a>`)}
  <a class="js-run-desktop-view hide-on-app" href="/">${t('Masaüstü görünümü', 'Desktop view')}</a>
</footer>`,
    script: [checkout && html`shop.announce(${scriptValue(context.query.get('platform') === 'app')});`, script],
  });

/** Every form that posts to the shop carries this field. */
export const tokenField = ({ issueToken }: Context) => html`<input type="hidden" name="${TOKEN_FIELD}" value="${issueToken()}">`;

/*
 * Turns a finished bill into markup and works out no prices itself. billView lists the lines
 * through item and sets the sums below them with row. The lines show their full price; discounts
 * follow in rows of their own, so products less discounts plus delivery give the total shown last.
 */
import { type Content, html } from '@/shop/pages/html';
import { money } from '@/shop/values/money';
import { t } from '@/shop/values/text';
import type { Bill } from './pricing';

export const row = (label: Content, value: Content) => html`<p class="row"><span>${label}</span><span>${value}</span></p>`;

export const shippingText = ({ shipping }: Bill) => (shipping > 0 ? money(shipping) : t('Ücretsiz', 'Free'));

/**
 * Without a picture an empty span takes its place, so that the item has three children either way.
 * A missing colour or size adds no text.
 */
const item = ({ product: { name, url, pictures, colour, size }, quantity, full }: Bill['lines'][number]) =>
  html`<li class="checkout__summary__item">
  ${pictures[0] ? html`<img src="${pictures[0]}" alt="">` : html`<span></span>`}
  <div>
    <a href="${url}">${name}</a>
    <p class="muted">${[colour, size].map((choice) => choice && html`${choice.label} · `)}${quantity}&nbsp;${t('adet', quantity > 1 ? 'pieces' : 'piece')}</p>
  </div>
  <b>${money(full)}</b>
</li>`;

/** What is bought and what it costs, as every page of the shop shows it. */
export const billView = (bill: Bill) => html`<section class="summary bill">
<h2>${t('Sipariş özeti', 'Order summary')}</h2>
<ul>${bill.lines.map(item)}</ul>
${row(t('Ürünler', 'Products'), money(bill.full))}
${bill.discounts.map(({ label, amount }) => row(label, html`<span class="saving">−${money(amount)}</span>`))}
${row(t('Kargo', 'Delivery'), shippingText(bill))}
${row(html`<b>${t('Toplam', 'Total')}</b>`, html`<b>${money(bill.payable)}</b>`)}
</section>`;

/*
 * Renders an address as an HTML card, with a line for the company just when there is one.
 */
import { html } from '@/shop/pages/html';
import { type PostalAddress, placeLine } from './postalAddress';

export const addressView = (address: PostalAddress) => html`<address class="card">
  <b>${address.title}</b><br>
  ${address.company && html`${address.company.name}<br>`}${address.firstName} ${address.lastName} · ${address.phone}<br>
  <span class="muted">${address.line}<br>${placeLine(address)}</span>
</address>`;

/*
 * Supplies the frame, the answer form and the reading of the answer for the pages that play other
 * companies. A route shows yesOrNo inside outsidePage on GET and calls hasAgreed on POST.
 */
import type { Context } from '@/shop/http/context';
import { type Content, html } from '@/shop/pages/html';
import { barePage } from '@/shop/pages/layout';
import { type Text, t } from '@/shop/values/text';

/** Stands in for a page of another company. */
export const outsidePage = (context: Context, company: string, title: Text, body: Content) =>
  barePage(context, {
    title,
    body: html`<header class="outside"><b>${company}</b><span>${t('Deneme sayfası', 'Demonstration page')}</span></header>
<main><h1>${title}</h1>${body}</main>`,
  });

/** Posts to the page's own address. */
export const yesOrNo = (yes: Text, no?: Text) => html`<form method="post">
<button name="agreed" value="true">${yes}</button>
${no && html`<button class="secondary" name="agreed" value="false">${no}</button>`}
</form>`;

/**
 * Both buttons of yesOrNo are named agreed, and the browser sends only the pressed one, as true or
 * false.
 */
export const hasAgreed = ({ fields }: Context) => fields('form').flag('agreed');

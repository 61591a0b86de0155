/*
 * Shows the checkout one step at a time and takes the forms of its steps. The steps stand in a
 * fixed order, and progress is read from their isDone rather than kept as a position. A form that
 * is accepted leads back to the page, which then shows the first step still to be done, unless the
 * step gives a path of its own. Without goods in the basket, both showing and taking lead away
 * from the checkout.
 */
import { basketOf } from '@/shop/basket/baskets';
import { billOf } from '@/shop/basket/bill';
import { billView } from '@/shop/basket/billView';
import type { Bill } from '@/shop/basket/pricing';
import type { Context } from '@/shop/http/context';
import { found } from '@/shop/http/errors';
import { redirect } from '@/shop/http/reply';
import { form, submitted } from '@/shop/pages/forms';
import { html, scriptValue } from '@/shop/pages/html';
import { page } from '@/shop/pages/layout';
import { amount, CURRENCY } from '@/shop/values/money';
import { addressStep } from './addressStep';
import { checkoutOf, checkoutPath } from './checkout';
import { deliveryStep } from './deliveryStep';
import { guestStep } from './guestStep';
import { paymentStep } from './paymentStep';
import { completedPath } from './payments';
import type { Step } from './step';

const NUMBERED_STEPS = [addressStep, deliveryStep, paymentStep];
/**
 * The order here is the order of the checkout. The payment step never counts as done, so openSteps
 * always finds an end; if every step were done, findIndex would give -1 and no step would be open.
 */
const STEPS = [guestStep, ...NUMBERED_STEPS];
const BASKET_PATH = '/baskets/basket/';

const isEmpty = ({ run, session }: Context) => basketOf(run, session).lines.length === 0;

/** The steps that are done, and the first that isn't. */
const openSteps = (context: Context) => STEPS.slice(0, STEPS.findIndex((step) => !step.isDone(context)) + 1);

/**
 * The guest step comes before the numbered ones and gets a plain heading. Of the others, only
 * those already open become links.
 */
const progress = (context: Context, shown: Step) => {
  const entry = (step: Step) => {
    if (step === shown) return html`<li aria-current="step"><h1>${step.title}</h1></li>`;
    const isOpen = openSteps(context).includes(step);
    return html`<li>${isOpen ? html`<a href="${checkoutPath(context, { step: step.name })}">${step.title}</a>` : step.title}</li>`;
  };
  return shown === guestStep ? html`<h1>${shown.title}</h1>` : html`<ol class="steps">${NUMBERED_STEPS.map(entry)}</ol>`;
};

const ecommerceOf = ({ total, lines, voucher }: Bill) => ({
  currency: CURRENCY.value,
  value: Number(amount(total)),
  coupon: voucher?.code,
  items: lines.map(({ product, quantity }) => ({ item_id: product.sku, quantity })),
});

export const checkoutPage = (context: Context) => {
  if (isEmpty(context)) return redirect(BASKET_PATH);
  const open = openSteps(context);
  // With an address but no carrier, the open steps are guest, address and delivery: asking for
  // "address" shows it again, while asking for "payment" is passed over and delivery, the last
  // open step, is shown.
  const asked = NUMBERED_STEPS.find((step) => step.name === context.query.get('step') && open.includes(step));
  const step = asked ?? found(open.at(-1));
  const bill = billOf(context.run, context.session);
  const action = checkoutPath(context, { action: step.name });
  return page(context, {
    title: step.title,
    checkout: true,
    body: html`${progress(context, step)}
${form(context, { action, button: step.button }, (draft) => step.fields(context, draft))}
${billView(bill)}
<script src="/static/checkout.js"></script>`,
    script: step.event && html`announceStep(${scriptValue({ event: step.event, ecommerce: ecommerceOf(bill) })});`,
  });
};

export const takeStep = (context: Context) => {
  const step = found(STEPS.find(({ name }) => name === context.param('step')));
  if (isEmpty(context)) {
    // A payment that is sent twice, as after a lost answer, leads to the order that it has placed.
    const placed = step === paymentStep ? checkoutOf(context.session).placed.at(-1) : undefined;
    return redirect(placed ? completedPath(placed) : BASKET_PATH);
  }
  // A form for a step that isn't open yet is not taken, so no step can rely on data that an
  // earlier one has still to give.
  if (!openSteps(context).includes(step)) return redirect(checkoutPath(context));
  // Where a refused form is shown again. A step that is done must be named, or the page would jump
  // ahead to the last open one; an undone step is that last one already.
  const again = checkoutPath(context, { step: step.isDone(context) ? step.name : undefined });
  return submitted(context, again, (fields) => redirect(step.take(context, fields) ?? checkoutPath(context)));
};

/*
 * Lets a buyer who isn't signed in choose between signing in and going on as a guest. Either way
 * ends in buyerOf finding someone, which is all that the later steps need.
 */
import { SIGN_IN } from '@/shop/account/signInRoutes';
import { check } from '@/shop/http/errors';
import { consent, input } from '@/shop/pages/forms';
import { html } from '@/shop/pages/html';
import { t } from '@/shop/values/text';
import { acceptGuest, buyerOf, checkoutPath } from './checkout';
import type { Step } from './step';

const NOTICE = t(
  'İletişim ve adres bilgileriniz yalnızca siparişinizi teslim etmek ve faturalandırmak için kullanılır.',
  'Your contact details and your address are used only to deliver and to invoice your order.',
);

export const guestStep: Step = {
  name: 'guest',
  title: t('Nasıl devam etmek istersiniz?', 'How would you like to go on?'),
  button: t('Üye Olmadan Devam Et', 'Continue as Guest'),
  isDone: (context) => buyerOf(context) !== undefined,

  // The path back may carry a query of its own, such as platform=app, and is encoded so that it
  // stays one value.
  fields: (context, draft) => [
    html`<a class="button secondary" href="/login/?next=${encodeURIComponent(checkoutPath(context))}">${SIGN_IN}</a>`,
    html`<h2>${t('Üye olmadan', 'As a guest')}</h2>`,
    input(draft, 'user_email', t('E-posta', 'E-mail'), { type: 'email', autocomplete: 'email' }),
    input(draft, 'phone', t('Telefon', 'Phone'), { type: 'tel', autocomplete: 'tel-national', placeholder: t('05XXXXXXXXX') }),
    html`<details><summary>${t('Aydınlatma metni', 'Privacy notice')}</summary><p class="muted">${NOTICE}</p></details>`,
    consent(draft, 'confirm', t('Aydınlatma metnini okudum.', 'I have read the privacy notice.')),
  ],

  take: (context, fields) => {
    // acceptGuest returns a bad e-mail address instead of refusing it. Without this check the page
    // would come back with no guest and no reason given.
    check({ user_email: acceptGuest(context, fields) });
  },
};

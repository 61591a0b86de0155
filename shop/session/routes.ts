import { refusal } from '@/shop/http/errors';
import { ownPath, redirect } from '@/shop/http/reply';
import type { Routes } from '@/shop/http/router';
import { CURRENCY } from '@/shop/values/money';
import { type Language, t } from '@/shop/values/text';

const LOCALES = new Map<string, Language>([
  ['tr-tr', 'tr'],
  ['en-us', 'en'],
]);

export const sessionRoutes: Routes = {
  'GET /csrf_token/': ({ issueToken }) => ({ csrf_token: issueToken() }),

  'POST /setlang/': ({ fields, session }) => {
    const form = fields('form');
    const language = LOCALES.get(form.text('language'));
    if (!language) throw refusal(t('Bu dil sunulmuyor.', 'This language is not offered.'), 'language');
    session.language = language;
    return redirect(ownPath(form.text('next')));
  },

  // With one currency there is no choice to remember.
  'POST /users/activate-currency/': ({ fields }) => {
    if (fields('json').text('currency_code') === CURRENCY.value) return {};
    throw refusal(t('Bu para birimi sunulmuyor.', 'This currency is not offered.'), 'currency_code');
  },
};

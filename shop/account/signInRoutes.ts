/*
 * Serves signing in and out twice over: JSON routes for scripts and an HTML form at /login/. Both
 * ways of signing in go through signInByPassword, so they share its checks and its move of the
 * basket.
 */
import { check } from '@/shop/http/errors';
import { ownPath, redirect } from '@/shop/http/reply';
import type { Routes } from '@/shop/http/router';
import { form, input, submitted } from '@/shop/pages/forms';
import { html } from '@/shop/pages/html';
import { page } from '@/shop/pages/layout';
import { t } from '@/shop/values/text';
import { badEmail } from './rules';
import { signInByPassword } from './signIn';
import { userJson } from './userJson';
import { userByPk } from './users';

export const SIGN_IN = t('Giriş Yap', 'Sign In');

export const signInRoutes: Routes = {
  'GET /current_user/': ({ run, session }) => {
    // A guest's userPk is null, which matches no user, so the answer is { pk: null } and not an
    // error.
    const user = userByPk(run, session.userPk);
    return user ? userJson(user) : { pk: null };
  },

  'POST /users/login/': (context) => signInByPassword(context, context.fields('json')),

  'POST /users/logout/': ({ signOut }) => {
    signOut();
    return {};
  },

  // This shop sends no mail.
  'POST /users/password/reset/': ({ fields }) => {
    // Tests only the form of the address. The answer is the same whether or not an account has it.
    check({ email: badEmail(fields('multipart').text('email')) });
    return {};
  },

  'GET /login/': (context) =>
    page(context, {
      title: SIGN_IN,
      body: html`<h1>${SIGN_IN}</h1>
${form(context, { action: `/login/?${context.search}`, button: SIGN_IN }, (draft) => [
  input(draft, 'username', t('E-posta', 'E-mail'), { type: 'email', autocomplete: 'username' }),
  input(draft, 'password', t('Şifre', 'Password'), { type: 'password', autocomplete: 'current-password' }),
])}`,
    }),

  'POST /login/': (context) =>
    submitted(context, `/login/?${context.search}`, (fields) => {
      // The returned user isn't needed here. `next` is still in the query because the form's
      // action repeats the search part.
      signInByPassword(context, fields);
      return redirect(ownPath(context.query.get('next')));
    }),
};

import { addresses } from '@/shop/addresses/addressBook';
import { basketOf, emptyBasket } from '@/shop/basket/baskets';
import { collections } from '@/shop/favourites/collections';
import { favourites } from '@/shop/favourites/favourites';
import { check } from '@/shop/http/errors';
import type { Routes } from '@/shop/http/router';
import { oldOrders } from '@/shop/orders/oldOrders';
import { orders } from '@/shop/orders/orders';
import { t } from '@/shop/values/text';
import { changeProfile } from './changeProfile';
import { hashPassword, isPassword } from './passwords';
import { register } from './register';
import { badEmail, weakPassword } from './rules';
import { profileJson } from './userJson';
import { blankUser, emailInUse, signedInUser, type User } from './users';

const wrongPassword = (user: User, password: string) =>
  !isPassword(password, user.password) && t('Şifreniz hatalı.', 'Your password is wrong.');

export const accountRoutes: Routes = {
  'POST /users/register/': register,
  'GET /users/profile/': (context) => profileJson(signedInUser(context)),
  'PATCH /users/profile/': changeProfile,

  // The old address holds until a mailed link is opened, and this shop sends no mail.
  'POST /users/email-change/': (context) => {
    const user = signedInUser(context);
    const fields = context.fields('multipart');
    const email = fields.text('email');
    check({
      email: badEmail(email) || emailInUse(context.run, email),
      repeat_email: fields.text('repeat_email') !== email && t('E-posta adresleri eşleşmiyor.', 'The e-mail addresses differ.'),
      password: wrongPassword(user, fields.text('password')),
    });
    return {};
  },

  'POST /users/password/change/': (context) => {
    const user = signedInUser(context);
    const fields = context.fields('multipart');
    const password = fields.text('new_password1');
    check({
      old_password: wrongPassword(user, fields.text('old_password')),
      new_password1: weakPassword(password),
      new_password2: fields.text('new_password2') !== password && t('Şifreler eşleşmiyor.', 'The passwords differ.'),
    });
    user.password = hashPassword(password);
    return {};
  },

  'PATCH /users/anonymize/': (context) => {
    const { run, session } = context;
    const user = signedInUser(context);
    Object.assign(user, blankUser(user.pk));
    for (const rows of [addresses, favourites, collections, orders, oldOrders]) rows(run).forget(user.pk);
    emptyBasket(basketOf(run, session));
    return {};
  },
};

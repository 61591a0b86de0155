/*
 * Turns a known user into a signed-in session and carries the basket over. signInByPassword checks
 * the credentials and then hands over to signInAs.
 */
import { basketOf, moveBasket } from '@/shop/basket/baskets';
import type { Context } from '@/shop/http/context';
import { refusal } from '@/shop/http/errors';
import type { Fields } from '@/shop/http/fields';
import { t } from '@/shop/values/text';
import { isPassword } from './passwords';
import { userJson } from './userJson';
import { type User, userByEmail } from './users';

/** Every way of signing in ends here. A guest's basket comes along; another user's stays with its owner. */
export const signInAs = (context: Context, user: User) => {
  // The old session has to be taken before context.signIn, because context.session is read again
  // afterwards for the basket to move into.
  const { run, session: before } = context;
  context.signIn(user.pk);
  if (before.userPk === null) moveBasket(run, basketOf(run, before), basketOf(run, context.session));
  user.signedInAt = new Date();
  return userJson(user);
};

export const signInByPassword = (context: Context, fields: Fields) => {
  const user = userByEmail(context.run, fields.text('username'));
  // Unknown address, wrong password and an account without a password all end in the same message.
  if (user && isPassword(fields.text('password'), user.password)) return signInAs(context, user);
  throw refusal(t('E-posta adresi veya şifre hatalı.', 'The e-mail address or the password is wrong.'));
};

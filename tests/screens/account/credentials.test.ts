import { expectHomeTab } from '@/tests/support/accountPages';
import { alerts, button, field, STORE_ERROR } from '@/tests/support/onScreen';
import { accounts, bodies, expect, test } from '@/tests/support/phone';
import { pressTwice } from '@/tests/support/signIn';
import { openRoute } from '@/tests/support/storeOf';

const FORMS = [
  {
    route: 'Password',
    path: '/users/password/change/',
    password: 'Eski Şifre',
    fresh: 'Yeni Şifre',
    repeat: 'Yeni Şifre Tekrar',
    value: 'Yeni.5678',
    mismatch: 'Parola eşleşmiyor',
    sent: { old_password: '***', new_password1: '***', new_password2: '***' },
    home: 'ANASAYFAYA DEVAM ET',
  },
  {
    route: 'Email',
    path: '/users/email-change/',
    password: 'Şifre',
    fresh: 'Yeni E-posta',
    repeat: 'Yeni E-posta Tekrar',
    value: 'ayse@example.org',
    mismatch: 'Email Eşleşmiyor',
    sent: { email: 'ayse@example.org', repeat_email: 'ayse@example.org', password: '***' },
    home: 'Anasayfaya Devam Et',
  },
] as const;

for (const { route, path, value, mismatch, sent, home, ...labels } of FORMS) {
  test(`${route}: refused by the app, by the shop, cut off, and saved once`, async ({ page, shop, launch }) => {
    const password = field(page, labels.password);
    const repeat = field(page, labels.repeat);
    const save = button(page, 'KAYDET');
    await launch({ as: accounts.full, route });
    await password.fill('wrong');
    await field(page, labels.fresh).fill(value);
    await repeat.fill(`x${value}`);
    await save.tap();
    await expect(alerts(page)).toHaveText([mismatch]);
    await expect(repeat).toHaveAttribute('aria-invalid', 'true');
    expect(shop.requests({ path })).toEqual([]);

    await repeat.fill(value);
    await save.tap();
    await expect(alerts(page)).toHaveText(['Şifreniz hatalı.']);
    await expect(password).toHaveAttribute('aria-invalid', 'true');

    await password.fill(accounts.password);
    const reconnect = shop.fail({ path, drop: true, times: 9 });
    await save.tap();
    await expect(alerts(page)).toHaveText([STORE_ERROR]);

    reconnect();
    shop.clearRequests();
    await pressTwice(save);
    await button(page, home).tap();
    await expectHomeTab(page);
    expect(bodies(shop, 'POST', path)).toEqual([sent]);

    await openRoute(page, route);
    await expect(password).toHaveValue('');
  });
}

test('the e-mail form shows the current address', async ({ page, launch }) => {
  await launch({ as: accounts.full, route: 'Email' });
  await expect(field(page, accounts.full)).not.toBeEditable();
});

import type { Page } from '@playwright/test';
import { typeCode } from '@/tests/support/accountPages';
import { alerts, button, STORE_ERROR } from '@/tests/support/onScreen';
import { accounts, bodies, expect, test } from '@/tests/support/phone';
import { pressTwice } from '@/tests/support/signIn';

const PROFILE = '/users/profile/';

const screenOf = (page: Page) => ({
  email: page.getByRole('switch', { name: /E-posta/ }),
  sms: page.getByRole('switch', { name: /SMS/ }),
  save: button(page, 'KAYDET'),
  send: button(page, 'Gönder'),
  saved: page.getByText('Değişiklikleriniz kaydedildi'),
});

test('a withdrawal is saved at once, and a later failure takes the success text away', async ({ page, shop, launch }) => {
  const { email, sms, save, saved } = screenOf(page);
  await launch({ as: accounts.full, route: 'Notifications' });
  await expect(sms).toBeChecked();
  await sms.tap();
  await pressTwice(save);
  await expect(saved).toBeVisible();
  await expect(email).toBeEnabled();
  expect(bodies(shop, 'PATCH', PROFILE)).toEqual([{ sms_allowed: 'false', email_allowed: 'false' }]);

  await email.tap();
  shop.fail({ path: PROFILE, drop: true, times: 9 });
  await save.tap();
  await expect(alerts(page)).toHaveText([STORE_ERROR]);
  await expect(saved).toBeHidden();
  await expect(email).toBeChecked();
});

test('a new permission needs the right code', async ({ page, shop, launch }) => {
  const { email, save, send, saved } = screenOf(page);
  await launch({ as: accounts.full, route: 'Notifications' });
  await email.tap();
  await save.tap();
  await button(page, 'Kapat').tap();
  await expect(email).toBeChecked();
  await expect(saved).toBeHidden();

  await save.tap();
  await typeCode(page, '00000');
  await expect(send).toBeDisabled();
  await typeCode(page, '000000');
  await send.tap();
  await expect(page.getByRole('dialog').getByRole('alert')).toHaveText('Doğrulama kodu hatalı veya süresi dolmuş.');
  await expect(page.getByRole('dialog').getByRole('textbox')).toHaveValue('000000');

  await typeCode(page, '123456');
  await send.tap();
  await expect(saved).toBeVisible();
  expect(bodies(shop, 'PATCH', PROFILE).at(-1)).toEqual({ code: '***', email_allowed: 'true', sms_allowed: 'true' });
});

test('permissions that could not be loaded cannot be withdrawn by mistake', async ({ page, shop, launch }) => {
  const { email, sms, save } = screenOf(page);
  shop.fail({ path: PROFILE });
  await launch({ as: accounts.full, route: 'Notifications' });
  await expect(alerts(page)).toHaveText([STORE_ERROR]);
  for (const control of [email, sms, save]) await expect(control).toBeHidden();
});

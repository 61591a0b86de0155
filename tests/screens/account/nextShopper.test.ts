import type { Page } from '@playwright/test';
import type { RouteName } from '@/framework/core/navigation/routes';
import type { Shop } from '@/shop/server';
import { expectHomeTab, openAccountRows, signOut } from '@/tests/support/accountPages';
import { button, field, tab, tile } from '@/tests/support/onScreen';
import { accounts, expect, runAction, test } from '@/tests/support/phone';
import { signIn, signInPage } from '@/tests/support/signIn';
import { openRoute, storeOf } from '@/tests/support/storeOf';

const ORDER_CARD = /\d Ürün/;

/** Every account screen that loads something, with what it shows of Ayşe. */
const SCREENS: [route: RouteName, trace: RegExp | undefined, params?: object][] = [
  ['Profile', /Ayşe/],
  ['Email', /ayse\.demir/],
  ['Notifications', undefined],
  ['Address', /Moda Cad/],
  ['SaveAddress', undefined],
  ['Coupons', /Doğum günü hediyesi/],
  ['OldOrders', ORDER_CARD],
  ['OldOrderDetail', /B-1002\d\d/, { orderId: 78 }],
  ['Refunds', ORDER_CARD],
  ['Orders', ORDER_CARD],
  ['OrderDetail', /\d{6}0501/, { orderId: 501 }],
  ['OrderCancel', undefined],
  ['Contact', undefined],
];
const TRACES = new RegExp(`Demir|123 ?45 ?67|DOGUMGUNU75|${SCREENS.flatMap(([, trace]) => trace?.source ?? []).join('|')}`);

/** All that the account asks for, but the sign-in and the current user. */
const FAILING = ['profile/', 'orders/', 'old-orders/', 'cancelled-orders/']
  .map((path) => `/users/${path}`)
  .concat('/address/', '/account/', '/baskets/', '/contact_us_form/');

/** The text of all mounted screens, covered ones too, and what their fields hold. */
const onScreen = (page: Page) =>
  page
    .locator('body')
    .evaluate((body) => [body.textContent, ...[...body.querySelectorAll('input')].map(({ value }) => value)].join());

const inStore = async (page: Page) => (await storeOf(page)).evaluate((store) => JSON.stringify(store.getState()));

const visitEveryScreen = async (page: Page, look: (trace: RegExp | undefined) => Promise<void>) => {
  for (const [route, trace, params] of SCREENS) {
    await openRoute(page, route, params);
    await expect(button(page, 'Geri')).toHaveCount(1);
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    await look(trace);
    await button(page, 'Geri').tap();
    await expect(page.getByRole('tablist')).toBeVisible();
  }
};

const expireWhileEditing = async (page: Page, shop: Shop) => {
  await button(page, 'Adres Bilgilerim').tap();
  await button(tile(page, 'Ev'), 'Düzenle').tap();
  await expect(button(page, /^Mahalle/)).toBeVisible();
  shop.expireSessions();
  await button(page, 'EKLE').tap();
  await expect(signInPage(page).email).toBeVisible();
};

/** The account tab stays mounted in this case. */
const expireOnAnotherTab = async (page: Page, shop: Shop) => {
  await tab(page, 'Anasayfa').tap();
  shop.expireSessions();
  await runAction(page, 'profile.fetchProfile');
  await expect.poll(() => inStore(page)).not.toMatch(TRACES);
  await tab(page, 'Profil').tap();
};

const leaveBySigningOut = async (page: Page) => {
  await signOut(page);
  await tab(page, 'Profil').tap();
};

/** Each ends on the sign-in page. */
const WAYS = {
  'she signs out': leaveBySigningOut,
  'her session expires in a form': expireWhileEditing,
  'her session expires on another tab': expireOnAnotherTab,
};

for (const [way, leave] of Object.entries(WAYS)) {
  test(`Mehmet sees nothing of Ayşe after ${way}, although all his requests fail`, async ({ page, shop, launch }) => {
    test.slow();
    await launch({ as: accounts.full });
    await openAccountRows(page);
    await expect(page.getByText('Merhaba Ayşe!')).toBeVisible();
    await visitEveryScreen(page, async (trace) => {
      if (trace) await expect.poll(() => onScreen(page)).toMatch(trace);
    });
    await leave(page, shop);

    for (const path of FAILING) shop.fail({ path, times: 999 });
    await signIn(page, accounts.fresh);
    await expect(page.getByRole('tablist')).toBeVisible();
    await openAccountRows(page);
    await expect(button(page, 'Çıkış Yap')).toBeVisible();

    await visitEveryScreen(page, async () => expect(await onScreen(page)).not.toMatch(TRACES));
    expect(await inStore(page)).not.toMatch(TRACES);
  });
}

test('a session that expires under a form leads through the sign-in back to it', async ({ page, shop, launch }) => {
  await launch({ as: accounts.full, route: 'Profile' });
  await expect(field(page, 'Ad')).toHaveValue('Ayşe');
  shop.expireSessions();
  await button(page, 'GÜNCELLE').tap();
  await expect(signInPage(page).email).toBeVisible();
  expect(await onScreen(page)).not.toMatch(TRACES);

  await signIn(page, accounts.full);
  await expect(field(page, 'Ad')).toHaveValue('Ayşe');
  await button(page, 'Geri').tap();
  await expectHomeTab(page);
});

for (const [name, content] of [
  ['Profil', 'Merhaba Ayşe!'],
  ['Favoriler', 'Çiçekli V Yaka Elbise'],
] as const) {
  test(`an expired session leads from "${name}" through the sign-in back to it, and home without one`, async ({
    page,
    shop,
    launch,
  }) => {
    await launch({ as: accounts.full });
    shop.expireSessions();
    await tab(page, name).tap();
    await signIn(page, accounts.full);
    await expect(page.getByText(content)).toBeVisible();
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');

    shop.expireSessions();
    await runAction(page, 'profile.fetchProfile');
    await expect(signInPage(page).email).toBeVisible();
    await button(page, 'Kapat').tap();
    await expectHomeTab(page);
  });
}

test('a sign-out whose response is lost leads home', async ({ page, shop, launch }) => {
  await launch({ as: accounts.full });
  shop.lose({ path: '/users/logout/' });
  await signOut(page);
  await expect(signInPage(page).email).toBeHidden();
});

import { staticTextMaps } from '@/config/staticTextMaps';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp } from '@/tests/support/app';
import { AYSE } from '@/tests/support/shoppers';

const app = openApp();
beforeEach(() => app.visit(AYSE));

describe.each([
  ['the sign-out', () => actionsOf('auth').logOut()],
  ['the end of a membership', () => actionsOf('accountSettings').anonymizeUser()],
  [
    'the removal of an address',
    async () => {
      await actionsOf('address').fetchAddress();
      return actionsOf('address').removeAddress(app.getState().address.address[0]?.pk ?? 0);
    },
  ],
  [
    'the removal of a favourite',
    async () => {
      await actionsOf('favouriteList').refreshFavorites();
      const [favourite] = app.getState().favouriteList.favourites;
      return favourite && actionsOf('favouriteList').removeFromFavourite(favourite.pk, favourite.product);
    },
  ],
])('%s tells why it has failed', (_, write) => {
  test.each([
    [{ status: 400, body: { non_field_errors: ['Şu anda olmaz.', 'Yarın deneyin.'] } }, 'Şu anda olmaz.\nYarın deneyin.'],
    [{ status: 429, body: { detail: 'Çok fazla deneme.' } }, 'Çok fazla deneme.'],
    [{ status: 500, body: '<h1>Server Error</h1>' }, staticTextMaps.product.STORE_ERROR],
  ])('%j', async (refusal, text) => {
    for (const method of ['POST', 'PATCH', 'DELETE']) app.shop.fail({ method, ...refusal });
    await write();
    expect(app.getState().snackBar).toMatchObject({ open: true, data: { text } });
  });
});

import type { AddressForm } from '@/framework/containers/address/records';
import { closeSnackBarImmediately } from '@/framework/core/actions/snackBar';
import { texts } from '@/framework/core/locale/language';
import { actionsOf, dispatch } from '@/framework/core/store/hooks';
import { openApp } from '@/tests/support/app';
import { emptyFields } from '@/tests/support/data';
import { AYSE } from '@/tests/support/shoppers';

const app = openApp();
beforeEach(() => app.visit(AYSE));
const address = () => actionsOf('address');
const slice = () => app.getState().address;
const names = (list: 'city' | 'township' | 'district') => slice()[list].map(({ label }) => label);

const [ISTANBUL, ANKARA, KADIKOY, CAFERAGA] = [34, 6, 3402, 340201];
const form: AddressForm = {
  type: 'individual',
  title: 'Atölye 2',
  first_name: 'Ayşe',
  last_name: 'Demir',
  phone_number: '05321234567',
  city: ISTANBUL,
  township: KADIKOY,
  district: CAFERAGA,
  postcode: '',
  line: 'Moda Cad. No: 7 D: 1',
  user: 1001,
  country: 1,
};

describe('the book', () => {
  const saved = () => slice().address.find(({ line }) => line === form.line);

  test('fills every field, for private and company addresses', async () => {
    await address().fetchAddress();

    expect(emptyFields(slice().address)).toEqual([]);
    expect(new Set(slice().address.map(({ type, isCorporate }) => `${type} ${isCorporate}`))).toEqual(
      new Set(['individual false', 'company true']),
    );
  });

  test('an address is added, changed and deleted; success shows only once the book is new', async () => {
    expect(await address().sendAddress(form)).toBe(true);
    expect(app.heard).toEqual([
      'FETCH_ADDRESS_PENDING',
      'ADDRESS_CHANGED',
      'FETCH_ADDRESS_PENDING',
      'FETCH_ADDRESS_FULLFILLED',
      'ADDRESS_SUCCESS',
    ]);
    expect(slice()).toMatchObject({ success: true, pending: false, isChanged: false });
    expect(saved()).toMatchObject({ title: form.title, township: { label: 'Kadıköy', value: KADIKOY }, country: { code: 1 } });
    const pk = saved()?.pk ?? 0;

    await address().sendAddress({ ...form, title: 'Depo 2' }, undefined, pk);
    expect(saved()).toMatchObject({ pk, title: 'Depo 2' });

    await address().removeAddress(pk);
    expect(saved()).toBeUndefined();
    const reload = 'GET /address/detailed/?page=1';
    expect(app.asked()).toEqual(['POST /address/', reload, `PUT /address/${pk}/`, reload, `DELETE /address/${pk}/`, reload]);
    expect(app.lastRequest('DELETE', '/address/')?.headers.referer).toBe(`${app.shop.url}/account/address/`);
  });

  describe('a write whose response was lost', () => {
    const copies = () => slice().address.filter(({ line }) => line === form.line);
    const writes = () => app.asked('/address/').filter((request) => !request.startsWith('GET'));
    beforeEach(async () => {
      address().clearState();
      await address().fetchAddress();
    });

    test('is looked up before it is sent again', async () => {
      app.shop.lose({ method: 'POST', path: '/address/' });
      const reconnect = app.shop.fail({ path: '/address/detailed/', drop: true, times: 9 });
      for (const _ of [1, 2]) {
        expect(await address().sendAddress(form)).toBe(false);
        expect(slice()).toMatchObject({ success: false, pending: false });
      }
      expect(writes()).toHaveLength(1);

      reconnect();
      await address().sendAddress({ ...form, phone_number: '05327654321' });
      expect(slice().success).toBe(true);
      expect(copies()).toMatchObject([{ phoneNumber: '05327654321' }]);
    });

    test('is sent again by the same form as a change, once the book has shown the new address', async () => {
      app.shop.lose({ method: 'POST', path: '/address/' });
      expect(await address().sendAddress(form)).toBe(false);
      app.shop.fail({ method: 'PUT', path: '/address/', drop: true });
      expect(await address().sendAddress({ ...form, title: 'Depo 2' })).toBe(false);
      expect(slice().success).toBe(false);

      await address().sendAddress({ ...form, title: 'Depo 2' });
      expect(slice().success).toBe(true);
      expect(copies()).toMatchObject([{ title: 'Depo 2' }]);
    });

    test.each([
      [
        'a company',
        { type: 'company', company_name: 'Demir Ltd.', tax_no: '1234567890', tax_office: 'Kadıköy', e_bill_taxpayer: true },
      ],
      ['another person', { first_name: 'Selin' }],
    ] as const)('leaves an address of the same title and line in place when it is sent again for %s', async (_, others) => {
      await address().sendAddress(form);
      app.shop.fail({ method: 'POST', path: '/address/', drop: true });
      expect(await address().sendAddress({ ...form, ...others })).toBe(false);

      expect(await address().sendAddress({ ...form, ...others })).toBe(true);
      expect(copies()).toHaveLength(2);
    });

    test('is a failure when it was to change an address, and can be sent again', async () => {
      const { pk } = slice().address[0] ?? {};
      app.shop.fail({ method: 'PUT', path: '/address/', drop: true });
      const change = () => address().sendAddress(form, undefined, pk);
      expect(await change()).toBe(false);
      expect(slice()).toMatchObject({ success: false, pending: false, error: { apiError: undefined } });

      expect(await change()).toBe(true);
      expect(slice().success).toBe(true);
    });

    test('is no failure when a removal is tried again', async () => {
      const { pk = 0 } = slice().address[1] ?? {};
      app.shop.lose({ method: 'DELETE' });
      await address().removeAddress(pk);
      expect(app.getState().snackBar).toMatchObject({ open: true, data: { type: 'failure' } });
      dispatch(closeSnackBarImmediately(true));

      await address().removeAddress(pk);
      expect(slice().address.some((entry) => entry.pk === pk)).toBe(false);
      expect(app.getState().snackBar.open).toBe(false);
    });
  });

  test('a removed address is gone although the book fails to load again', async () => {
    await address().fetchAddress();
    const { pk = 0 } = slice().address[1] ?? {};
    app.shop.fail({ path: '/address/detailed/' });
    expect(await address().removeAddress(pk)).toBe(true);

    expect(slice()).toMatchObject({ address: { length: 9 }, initialSuccess: false, heldList: 'address' });
    expect(app.getState().snackBar.open).toBe(false);
  });

  test("the form's complaints and the shop's are shown, and neither is a success", async () => {
    const validation = { address: [texts().validation.ADDRESS] };
    expect(await address().sendAddress(form, validation)).toBe(false);
    expect(slice().error).toEqual({ validation });
    expect(app.asked()).toEqual([]);

    expect(await address().sendAddress({ ...form, title: '' })).toBe(false);
    expect(slice()).toMatchObject({ success: false, pending: false, error: { apiError: { title: [expect.any(String)] } } });
  });

  test('the primary address changes, and the snack bar says so only if it did', async () => {
    await address().fetchAddress();
    const pk = slice().address[3]?.pk ?? 0;
    const snackbar = { text: 'Seçildi' };

    app.shop.fail({ method: 'PATCH' });
    expect(await address().selectAddress(pk, { snackbar })).toBe(false);
    expect(app.getState().snackBar.open).toBe(false);

    await address().selectAddress(pk, { snackbar });
    expect(slice().address.filter(({ primary }) => primary)).toMatchObject([{ pk }]);
    expect(app.getState().snackBar).toMatchObject({ open: true, data: snackbar });
    dispatch(closeSnackBarImmediately(true));
  });
});

describe('the pickers', () => {
  beforeEach(() => address().initialAddressState(ISTANBUL, KADIKOY));

  test('of an edited address offer its city, township and district', () => {
    expect(app.asked().sort()).toEqual([
      'GET /address/city/?limit=9999',
      `GET /address/district/?township=${KADIKOY}&limit=9999`,
      `GET /address/township/?city=${ISTANBUL}&limit=9999`,
    ]);
    expect(slice().city).toContainEqual({ label: 'İstanbul', value: ISTANBUL });
    expect(slice().township).toContainEqual({ label: 'Kadıköy', value: KADIKOY });
    expect(slice().district).toContainEqual({ label: 'Caferağa', value: CAFERAGA });
  });

  test("of a new address offer only the cities of the shop's country", async () => {
    const results = [1, '1', 2].map((country, pk) => ({ pk, name: `City ${pk}`, country }));
    app.shop.respond({ path: '/address/city/', body: { results } });
    address().clearState();
    address().fetchCountry();
    await address().fetchCity();

    expect(slice()).toMatchObject({ pending: false, country: { code: 1 }, township: [], district: [] });
    expect(names('city')).toEqual(['City 0']);
  });

  test.each([
    ['townships', '/address/township/', () => address().fetchTownship(ISTANBUL)],
    ['districts', '/address/district/', () => address().fetchDistrict(KADIKOY)],
  ])('drop the late %s of the city chosen before', async (_, path, start) => {
    const release = await app.holding(path, start);
    await address().fetchTownship(ANKARA);
    await release();

    expect(names('township')).toContain('Çankaya');
    expect(slice()).toMatchObject({ pending: false, district: [] });
  });

  test.each([
    [{ results: [] }, true],
    [{}, false],
  ])('know from %j whether a township has no districts: %s', async (body, hasNoDistricts) => {
    app.shop.respond({ path: '/address/district/', body });
    expect(await address().fetchDistrict(KADIKOY)).toBe(hasNoDistricts);
    expect(slice()).toMatchObject({ hasNoDistricts, district: [], pending: false });
  });

  test('offer nothing below a choice whose list has failed', async () => {
    app.shop.fail({ path: '/address/', times: 2 });
    await address().fetchDistrict(3401);
    expect(names('district')).toEqual([]);
    expect(names('township')).toContain('Kadıköy');

    expect(await address().fetchTownship(ANKARA)).toBe(false);
    expect(slice()).toMatchObject({ pending: false, township: [], error: { response: { status: 500 } } });
    expect(names('city')).toContain('Ankara');
  });
});

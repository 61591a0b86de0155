import { currencyConfig } from '@/config/integrationMaps/currencyConfig';
import { setCurrency, startCurrency } from '@/framework/core/actions/currencyActions';
import { device } from '@/framework/core/platform/device';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { openCore } from '@/tests/support/core';

const [lira] = currencyConfig;
const euro = { ...lira, code: 'eur', countryCode: 'de', isDefault: false };
const dollar = { ...lira, code: 'usd', countryCode: 'us', isDefault: false };
const maps = { currencyConfig: [euro, lira, dollar] };

afterEach(() => jest.restoreAllMocks());

test.each([
  { chosen: 'usd', country: 'de', phone: 'TR', starts: 'usd' },
  { chosen: 'USD', country: 'de', phone: 'US', starts: 'eur' },
  { country: 'fr', phone: 'US', starts: 'usd' },
  { starts: 'try' },
])(
  'the currency of a start is told to the shop, but is no choice of the shopper: %j',
  async ({ chosen, country, phone, starts }) => {
    const { kept, request, getState } = openCore({ maps });
    if (chosen) kept.set('currency', chosen);
    ServiceContainer.add('countryCode', country);
    jest.spyOn(device, 'region').mockReturnValue(phone);
    await startCurrency();

    expect(request.mock.calls).toMatchObject([
      [{ method: 'POST', url: '/users/activate-currency/', data: { currency_code: starts } }],
    ]);
    expect(ServiceContainer.get('currency')?.code).toBe(starts);
    expect(getState().currency).toMatchObject({ currency: { code: starts }, pending: false, isSuccess: false });
    expect(kept.get('currency')).toBe(chosen);
  },
);

test.each([
  ['one currency', {}],
  ['a web-hosted shop', { maps, project: { webEnv: { webHosted: true } } }],
])('with %s the shop is not asked', async (_, edition) => {
  const { request, heard } = openCore(edition);
  await startCurrency();
  expect(request).not.toHaveBeenCalled();
  expect(heard).toEqual(['SET_CURRENCY_PENDING', 'SET_CURRENCY_FULFILLED_AS_INIT']);
});

test('a choice is kept, and one that the shop refuses changes nothing', async () => {
  const { kept, request, getState } = openCore({ maps });
  await setCurrency(euro);
  expect(getState().currency.isSuccess).toBe(true);

  request.mockRejectedValue({ message: 'refused' });
  await setCurrency(dollar);
  expect(getState().currency).toEqual({ currency: euro, pending: false, isSuccess: false, error: { message: 'refused' } });
  expect([ServiceContainer.get('currency'), kept.get('currency')]).toEqual([euro, 'eur']);
});

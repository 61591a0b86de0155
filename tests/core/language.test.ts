import { staticTextMaps } from '@/config/staticTextMaps';
import { startLanguage } from '@/framework/core/actions/languageActions';
import { Language } from '@/framework/core/locale/language';
import { NavigationService } from '@/framework/core/navigation/service';
import { device } from '@/framework/core/platform/device';
import { plainStorage } from '@/framework/core/platform/storage';
import { ServiceContainer } from '@/framework/core/serviceContainer';

const [turkish, english] = staticTextMaps.languageConfig;
let kept: string | null;

beforeEach(() => {
  ServiceContainer.singleton('staticTextMaps', staticTextMaps);
  ServiceContainer.remove('language');
  jest.spyOn(plainStorage, 'getItem').mockImplementation(async () => kept);
  jest.spyOn(plainStorage, 'setItem').mockImplementation(async (_, value) => {
    kept = value;
  });
});
afterEach(() => jest.restoreAllMocks());

test.each([
  { phone: 'US', starts: 'en' },
  { phone: 'GB', starts: 'tr' },
  { starts: 'tr' },
  { country: 'us', phone: 'TR', starts: 'en' },
  { country: 'de', phone: 'US', starts: 'en' },
  { chosen: JSON.stringify(english), country: 'tr', starts: 'en' },
  { chosen: '{"key":"de"}', phone: 'US', starts: 'en' },
  { spoken: english, country: 'tr', phone: 'TR', starts: 'en' },
])('the language of a start: %j', async ({ spoken, chosen, country, phone, starts }) => {
  kept = chosen ?? null;
  if (spoken) ServiceContainer.add('language', spoken);
  ServiceContainer.add('countryCode', country);
  jest.spyOn(device, 'region').mockReturnValue(phone);
  expect((await startLanguage())?.key).toBe(starts);
});

test('choosing another language keeps it and starts over; choosing the same one again does nothing', async () => {
  kept = JSON.stringify(turkish);
  const reset = jest.spyOn(NavigationService, 'navigationReset');
  await Language.select(english);
  await Language.select(english);

  expect(reset.mock.calls).toEqual([[[{ name: 'Initial' }]]]);
  expect(JSON.parse(kept)).toEqual(english);
  expect(Language.translate({ tr: 'Evet', en: 'Yes' })).toBe('Yes');
});

test.each([
  [{ tr: '' }, 'tr', ''],
  [{ tr: 'Evet' }, 'en', '{{ MISSING_TRANSLATION_KEY }}'],
  ['Evet', 'tr', '{{ UNSUPPORTED_TRANSLATION }}'],
  [['Evet'], 'tr', '{{ UNSUPPORTED_TRANSLATION }}'],
] as const)('%j in %s reads %j', (entry, key, text) => {
  expect(Language.translate(entry, key)).toBe(text);
  expect(Language.isValidOutput(text)).toBe(text === '');
});

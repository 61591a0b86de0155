import type { LanguageEntry } from '@/framework/core/locale/LanguageEntry';
import { capitalize, upperCase } from '@/framework/core/locale/letterCase';
import { ServiceContainer } from '@/framework/core/serviceContainer';

test.each([
  ['tr', 'ince  ÇORAPLI ılık', 'İnce  ÇORAPLI Ilık', 'İNCE  ÇORAPLI ILIK'],
  ['en', 'new in', 'New In', 'NEW IN'],
])('in %s, "%s" gets the capitals of that language', (key, text, capitalized, upperCased) => {
  ServiceContainer.add('language', { key } as LanguageEntry);
  expect([capitalize(text), upperCase(text)]).toEqual([capitalized, upperCased]);
});

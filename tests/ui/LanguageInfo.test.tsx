/** @jest-environment jsdom */
import { fireEvent, screen } from '@testing-library/react';
import { Language, texts } from '@/framework/core/locale/language';
import { NavigationService } from '@/framework/core/navigation/service';
import { LanguageInfo } from '@/framework/screens/shared/LanguageInfo';
import { renderScreen } from '@/tests/support/renderScreen';

afterEach(() => jest.restoreAllMocks());

test('the row names the current language and opens the list with it', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate');
  renderScreen(<LanguageInfo label={{ tr: 'Dil:', en: 'Language:' }} endLabel={{ tr: 'Değiştir', en: 'Change' }} />, {
    language: 'en',
  });
  const row = await screen.findByRole('button');
  expect(row.textContent).toBe('Language:EN Change');

  fireEvent.click(row);
  expect(navigate).toHaveBeenCalledWith('Languages', { title: texts().languages.PAGE_TITLE, language: Language.getAll()[1] });
});

test('with a single language the row shows only on request, and is inactive', async () => {
  jest.spyOn(Language, 'getAll').mockImplementation(() => texts().languageConfig.slice(0, 1));
  renderScreen(
    <>
      <LanguageInfo />
      <LanguageInfo showSingle />
    </>,
  );
  const rows = await screen.findAllByRole('button');
  expect(rows.map((row) => row.getAttribute('aria-disabled'))).toEqual(['true']);
});

import type { LanguageEntry } from '@/framework/core/locale/LanguageEntry';
import { Language } from '@/framework/core/locale/language';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';

export const useLanguages = ({ route }: ScreenProps<'Languages'>) => ({
  languages: Language.getAll(),
  currentLanguage: route.params?.language,
  handleChange: (entry: LanguageEntry) => void Language.select(entry),
});

export type LanguagesScreen = ReturnType<typeof useLanguages>;

import { useEffect, useEffectEvent } from 'react';
import { initFulfilled, selectStartLanguage, setLang, startLanguage } from '@/framework/core/actions/languageActions';
import { Language } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { dispatch } from '@/framework/core/store/hooks';
import { loadFonts } from './fonts';

interface Props {
  /** Called once, when app and shop speak the language. */
  onInitEnd: () => void;
  forceFontLoad?: boolean;
}

/** Makes the start-up choice of language. The shop hears of it first, since all that is asked next comes in its words. */
export const LanguageServiceProvider = ({ onInitEnd, forceFontLoad }: Props) => {
  const choose = useEffectEvent(async () => {
    const language = await startLanguage();
    if (language && Language.getAll().length > 1) await dispatch(setLang(language));

    if (forceFontLoad || ServiceContainer.has('language')) await loadFonts();
    await selectStartLanguage(language);
    onInitEnd();
    dispatch(initFulfilled());
  });
  useEffect(() => void choose(), []);
  return null;
};

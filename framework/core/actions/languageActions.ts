import type { LanguageEntry } from '@/framework/core/locale/LanguageEntry';
import { Language } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf } from '@/framework/core/store/hooks';
import { action, type Deferred } from '@/framework/core/store/types';

/** Posts the language to the shop. If the request fails, the app switches all the same. */
export const setLang =
  (language: LanguageEntry): Deferred =>
  async (dispatch) => {
    const { SET_LANG, BASE_URL } = ServiceContainer.get('integrationMaps').urls;
    dispatch(action('SET_LANGUAGE_PENDING'));
    try {
      if (!ServiceContainer.get('projectConfig').webEnv.webHosted) {
        const data = `language=${language.code}-${language.region}&next=/`;
        await ServiceContainer.get('request')({ method: 'POST', url: SET_LANG, headers: { referer: BASE_URL }, data });
      }
      dispatch(action('SET_LANGUAGE_FULFILLED', { data: language }));
    } catch (error) {
      dispatch(action('SET_LANGUAGE_REJECTED', { error }));
    }
  };

/** For when that request was lost: the shop hears of the language again, and then its words are loaded anew. */
export const retryLanguage = (): Deferred => async (dispatch, getState) => {
  const spoken = ServiceContainer.get('language');
  const isAccepted = () => getState().language.language?.key === spoken?.key;
  if (!spoken || Language.getAll().length < 2 || getState().language.pending || isAccepted()) return;
  await dispatch(setLang(spoken));
  if (!isAccepted()) return;
  void actionsOf('menu').fetchMenu();
  void actionsOf('widgets').fetchWidgets();
};

export const initFulfilled = () => action('INIT_LANGUAGE_FULFILLED');

/** The language to start in: the one already spoken, the shopper's choice, that of their country, that of their phone. */
export const startLanguage = async () =>
  ServiceContainer.get('language') ??
  (await Language.getFromStorage()) ??
  Language.getAll().find(({ region }) => region === ServiceContainer.get('countryCode')) ??
  Language.getByPhoneRegion();

/** Does nothing once the app speaks a language. The choice isn't stored: it is not the shopper's. */
export const selectStartLanguage = async (language?: LanguageEntry) => {
  const chosen = language ?? (await startLanguage());
  if (chosen && !ServiceContainer.has('language')) await Language.select(chosen, false);
};

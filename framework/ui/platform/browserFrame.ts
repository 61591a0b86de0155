export interface BackNavigation {
  canGoBack(): boolean;
  goBack(): void;
}

/** Makes a desktop browser behave like a phone until the returned function is called. A phone needs none of it. */
export const behaveLikePhone =
  (_navigation: BackNavigation): (() => void) =>
  () => {};

/** Tells the page which language it speaks. A phone's screen reader follows the system's language. */
export const declareLanguage = (_languageKey: string) => {};

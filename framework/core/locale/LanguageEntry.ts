import type { Translation } from './Translation';

export interface LanguageEntry {
  name: string;
  isDefault: boolean;
  isRTL: boolean;
  label: string;
  /** With `region`, what the shop is told. */
  code: string;
  region: string;
  /** Under which text entries hold this language. */
  key: keyof Translation;
}

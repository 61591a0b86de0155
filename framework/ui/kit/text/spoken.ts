import { Language } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';

/** A label for screen readers: a text entry in the current language, plain words and numbers as they are. */
export const spoken = (label?: Translation | string | number | null) =>
  Language.isTranslation(label) ? Language.translate(label) : String(label ?? '');

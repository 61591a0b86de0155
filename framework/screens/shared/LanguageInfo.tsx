import { memo, type ReactNode, useEffect, useState } from 'react';
import type { LanguageEntry } from '@/framework/core/locale/LanguageEntry';
import { Language, texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { NavigationService } from '@/framework/core/navigation/service';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity } from '@/framework/ui/kit';

interface Props {
  /** Renders in place of the row, also before the language is known. */
  renderLabel?: (language: LanguageEntry | undefined, languageCount: number, onPress: () => void) => ReactNode;
  label?: Translation;
  endLabel?: Translation;
  /** Shows the row although there is no other language to choose. */
  showSingle?: boolean;
}

/** A row for any grid: it names the current language and opens the language list. */
export const LanguageInfo = memo(({ renderLabel, label, endLabel, showSingle = false }: Props) => {
  const [language, setLanguage] = useState<LanguageEntry>();
  useEffect(() => void Language.getCurrent().then(setLanguage), []);

  const count = Language.getAll().length;
  const open = () => NavigationService.navigate('Languages', { title: texts().languages.PAGE_TITLE, language });

  if (renderLabel) return renderLabel(language, count, open);
  if (!language || count < (showSingle ? 1 : 2)) return null;
  return (
    <TouchableOpacity className="components.languageInfo.container" disabled={count <= 1} onPress={open}>
      {label && <Text className="components.languageInfo.label">{label}</Text>}
      <Text className="components.languageInfo.language">{language.label}</Text>
      {endLabel && <Text className="components.languageInfo.endLabel"> {endLabel}</Text>}
    </TouchableOpacity>
  );
});

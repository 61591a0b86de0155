import { Fragment } from 'react';
import { Language } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity, View } from '@/framework/ui/kit';

/** The labels stand close together, so each press area grows away from the bar between them. */
const FIRST_SLOP = { top: 10, bottom: 5, left: 16, right: 5 };
const FURTHER_SLOP = { top: 10, bottom: 5, left: 5, right: 8 };

/** It needn't follow the language: another one restarts the app. */
export const SelectLanguage = () =>
  Language.getAll().map((language, place) => {
    const isCurrent = language.label === ServiceContainer.get('language')?.label;
    return (
      <Fragment key={language.key}>
        <TouchableOpacity
          role="radio"
          aria-checked={isCurrent}
          className="menu.gridElements.labelContainer"
          hitSlop={place === 0 ? FIRST_SLOP : FURTHER_SLOP}
          onPress={() => Language.select(language)}
        >
          <Text className={isCurrent ? 'menu.gridElements.selectedLanguageLabel' : 'menu.gridElements.languageLabel'}>
            {language.label}
          </Text>
        </TouchableOpacity>
        {place === 0 && <View className="menu.gridElements.labelBarLine" />}
      </Fragment>
    );
  });

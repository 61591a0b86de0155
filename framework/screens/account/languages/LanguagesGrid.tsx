import { texts } from '@/framework/core/locale/language';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { CheckBox, spoken, TouchableOpacity, View } from '@/framework/ui/kit';
import type { LanguagesScreen } from './useLanguages';

/** The row takes the press; the box only shows the choice. */
const NO_PRESSES = { pointerEvents: 'none' } as const;

export const LanguagesGrid = ({ languages, currentLanguage, handleChange }: LanguagesScreen) => {
  const { SELECT_LANGUAGE } = texts().languages;
  return (
    <Page className="languages.gridElements.container" contentClassName="languages.gridElements.content">
      <View className="languages.gridElements.titleWrapper">
        <Text role="heading" className="languages.gridElements.title">
          {SELECT_LANGUAGE}
        </Text>
      </View>
      <View role="radiogroup" aria-label={spoken(SELECT_LANGUAGE)} className="languages.gridElements.languagesContainer">
        {languages.map((entry) => {
          const isCurrent = entry.label === currentLanguage?.label;
          return (
            <TouchableOpacity
              key={entry.key}
              role="radio"
              aria-label={entry.label}
              aria-checked={isCurrent}
              disabled={isCurrent}
              className="languages.gridElements.languageWrapper"
              onPress={() => handleChange(entry)}
            >
              <View aria-hidden defaultStyle={NO_PRESSES}>
                <CheckBox
                  circle
                  boxClickable={false}
                  value={isCurrent}
                  content={() => <Text className="forms.checkBox.labelContainer">{entry.label}</Text>}
                />
              </View>
            </TouchableOpacity>
          );
        })}
      </View>
    </Page>
  );
};

import { texts } from '@/framework/core/locale/language';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { spoken, TouchableOpacity, View } from '@/framework/ui/kit';
import type { LanguagesScreen } from './useLanguages';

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
              {/* Only the look of a check box: a control must not lie inside another. */}
              <View className={['custom.layout.fdRow', 'custom.layout.alignCenter', 'custom.spacing.mv5']}>
                <View className="forms.checkBox.boxCircle">
                  {isCurrent && <View className="forms.checkBox.checkedBoxCircle" />}
                </View>
                <Text className="forms.checkBox.labelContainer">{entry.label}</Text>
              </View>
            </TouchableOpacity>
          );
        })}
      </View>
    </Page>
  );
};

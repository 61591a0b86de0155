import { useNavigation } from '@react-navigation/core';
import { useEffect, useState } from 'react';
import type { LanguageEntry } from '@/framework/core/locale/LanguageEntry';
import { Language, texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Icon, TouchableOpacity, View } from '@/framework/ui/kit';

const LanguageSelect = () => {
  const { navigate } = useNavigation();
  const [language, setLanguage] = useState<LanguageEntry>();
  useEffect(() => void Language.getCurrent().then(setLanguage), []);

  return (
    <TouchableOpacity
      className="components.sidebar.footer.localizationBtn"
      onPress={() => navigate('Languages', { title: texts().languages.PAGE_TITLE, language })}
    >
      <Icon name="globe" size={20} />
      <Text className="components.sidebar.footer.localizationBtnText">{language?.label}</Text>
    </TouchableOpacity>
  );
};

/** The foot of a side menu: the language, where there is a choice, and the small print. */
export const Footer = () => (
  <View className="components.sidebar.footer.container">
    {Language.getAll().length > 1 && (
      <>
        <View className="components.sidebar.footer.seperator" />
        <LanguageSelect />
        <View className="components.sidebar.footer.seperator" />
      </>
    )}
    <Text className="components.sidebar.footer.copyrightText">{texts().shareProduct.SHARE_BRAND}</Text>
  </View>
);

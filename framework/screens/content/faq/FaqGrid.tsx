import { texts } from '@/framework/core/locale/language';
import { QuestionSections } from '@/framework/screens/content/shared/QuestionSections';
import type { QuestionClasses } from '@/framework/screens/content/shared/questions';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Content, Icon, TextField, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import { ContactButtons } from './ContactButtons';
import type { FaqScreen } from './useFaq';

const CLASSES: QuestionClasses = {
  sheet: 'faq.gridElements',
  sectionRow: 'faq.gridElements.categoryItem',
  sectionTitle: 'faq.gridElements.categoryTitle',
  questionIcon: 'faq.gridElements.iconTiny',
  answer: 'faq.gridElements.question',
};

export const FaqGrid = ({ page, sections, searchText, setSearchText }: FaqScreen) => (
  <Page className="faq.gridElements.container" {...page}>
    {sections && (
      <Content className="faq.gridElements.content">
        <ContactButtons />
        <View className="faq.gridElements.searchContainer">
          <Icon name="search" className="faq.gridElements.iconNormal" />
          <TextField
            className="faq.gridElements.searchInput"
            placeholder={texts().faq.SEARCH}
            options={{ placeholderColor: Colors.grayDarkVariant }}
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="search"
            value={searchText}
            onChangeText={setSearchText}
          />
        </View>
        <View className="faq.gridElements.faqContainer">
          {searchText !== '' && sections.length === 0 && (
            <Text role="alert" className="faq.gridElements.notFoundText">
              {texts().faq.NOT_FOUND}
            </Text>
          )}
          <QuestionSections sections={sections} classes={CLASSES} />
        </View>
      </Content>
    )}
  </Page>
);

import { useState } from 'react';
import { useWidgetContent } from '@/framework/screens/content/shared/useWidgetContent';
import { faqOf, faqSections } from './faqSections';

export const useFaq = () => {
  const { content, page } = useWidgetContent('faq', faqOf);
  const [searchText, setSearchText] = useState('');
  return { page, sections: content && faqSections(content, searchText), searchText, setSearchText };
};

export type FaqScreen = ReturnType<typeof useFaq>;

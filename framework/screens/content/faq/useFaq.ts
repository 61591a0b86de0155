import { useState } from 'react';
import { useWidgetContent } from '@/framework/screens/content/shared/useWidgetContent';
import { faqOf, faqSections } from './faqSections';

export const useFaq = () => {
  const { content, loading } = useWidgetContent('faq', faqOf);
  const [searchText, setSearchText] = useState('');
  return { loading, sections: content && faqSections(content, searchText), searchText, setSearchText };
};

export type FaqScreen = ReturnType<typeof useFaq>;

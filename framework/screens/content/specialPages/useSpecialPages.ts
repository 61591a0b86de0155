import { useWidgetContent } from '@/framework/screens/content/shared/useWidgetContent';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { type ListLink, specialPageContentOf } from './specialPageContent';

export const useSpecialPages = ({ navigation }: ScreenProps<'SpecialPages'>) => {
  const { content, page } = useWidgetContent('mobile-special-pages', specialPageContentOf);

  const openList = ({ title, url, banner }: ListLink) => {
    if (url) navigation.navigate('ProductList', { title, url, safelyTranslation: true, ...(banner && { banner }) });
  };

  return { content, page, openList };
};

export type SpecialPagesScreen = ReturnType<typeof useSpecialPages>;

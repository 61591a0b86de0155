import { itemsOf } from '@/framework/containers/widgets/content';
import type { ShopResponse } from '@/framework/core/http/request';
import type { QuestionSection } from '@/framework/screens/content/shared/questions';
import { useWidgetContent } from '@/framework/screens/content/shared/useWidgetContent';

/** A question belongs to the title that it names exactly. Without any questions the titles aren't listed. */
const helpSectionsOf = (widget: ShopResponse): QuestionSection[] => {
  const titles = itemsOf<'title'>(widget, 'general_titles')?.flatMap(({ title }) => title ?? []) ?? [];
  const questions = itemsOf<'general_title' | 'subtitle' | 'content'>(widget, 'subtitles') ?? [];
  if (!questions.length) return [];

  return titles.map((title) => ({
    title,
    items: questions
      .filter(({ general_title }) => general_title === title)
      .map(({ subtitle, content }) => ({ question: subtitle, answer: content })),
  }));
};

export const useHelp = () => {
  const { content, page } = useWidgetContent('qel-contact-faq', helpSectionsOf);
  return { sections: content ?? [], page };
};

export type HelpScreen = ReturnType<typeof useHelp>;

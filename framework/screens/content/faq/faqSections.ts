import { fieldsOf, itemsOf } from '@/framework/containers/widgets/content';
import type { ShopResponse } from '@/framework/core/http/request';
import type { QuestionSection } from '@/framework/screens/content/shared/questions';
import { Colors } from '@/framework/ui/tokens';

export const faqOf = (widget: ShopResponse) => ({
  color: fieldsOf<'category_color'>(widget).category_color ?? Colors.black,
  items: itemsOf<'category' | `${'question' | 'answer'}${'' | '_color'}`>(widget, 'faq') ?? [],
});

/** The search follows the Turkish rules in both languages: "I" is "ı" and "İ" is "i". */
const lowerCase = (text: string) => text.toLocaleLowerCase('tr');

/** The questions that contain the search text, by category. Those without a category share an untitled section. */
export const faqSections = ({ color, items }: ReturnType<typeof faqOf>, searchText: string) => {
  const sections = new Map<string, QuestionSection>();
  for (const { category = '', question = '', answer, question_color = Colors.black, answer_color = Colors.black } of items) {
    if (!lowerCase(question).includes(lowerCase(searchText))) continue;
    const section = sections.get(category) ?? { title: category, color, items: [] };
    section.items.push({ question, answer, questionColor: question_color, answerColor: answer_color });
    sections.set(category, section);
  }
  return [...sections.values()];
};

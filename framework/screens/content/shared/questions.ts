import type { ClassPath } from '@/framework/ui/styles';

export interface Question {
  question?: string;
  /** HTML. */
  answer?: string;
  questionColor?: string;
  answerColor?: string;
}

export interface QuestionSection {
  title: string;
  color?: string;
  items: Question[];
}

/** The FAQ and the help page lay their questions out alike, each from its own sheet. */
export interface QuestionClasses {
  /** Holds `arrowIcon`, `itemContainer`, `questionContainer`, `question` and `answerContainer`. */
  sheet: 'faq.gridElements' | 'account.help.gridElements';
  sectionRow: ClassPath;
  sectionTitle: ClassPath;
  questionIcon: ClassPath;
  answer: ClassPath;
  answerBold?: ClassPath;
}

/** The style of a colour that the editors may have left out. */
export const tinted = (color: string | undefined) => (color ? { color } : undefined);

import { QuestionSections } from '@/framework/screens/content/shared/QuestionSections';
import type { QuestionClasses } from '@/framework/screens/content/shared/questions';
import { Page } from '@/framework/screens/shared/Page';
import type { HelpScreen } from './useHelp';

const CLASSES: QuestionClasses = {
  sheet: 'account.help.gridElements',
  sectionRow: 'account.help.gridElements.generalItem',
  sectionTitle: 'account.help.gridElements.generalTitle',
  questionIcon: 'account.help.gridElements.removeAddIcon',
  answer: 'account.help.gridElements.htmlContent',
  answerBold: 'account.help.gridElements.htmlContentBold',
};

export const HelpGrid = ({ sections, page }: HelpScreen) => (
  <Page className="account.help.gridElements.container" contentClassName="account.help.gridElements.content" {...page}>
    <QuestionSections sections={sections} classes={CLASSES} />
  </Page>
);

import { Text } from '@/framework/ui/components';
import { HtmlText, Icon, TouchableOpacity, View } from '@/framework/ui/kit';
import { type Question, type QuestionClasses, tinted } from './questions';
import { useOpenRow } from './useOpenRow';

/** The questions of one section. The whole block takes presses, but only the question is a button: answers hold links. */
export const FaqList = ({ items, classes }: { items: Question[]; classes: QuestionClasses }) => {
  const { openRow, toggle } = useOpenRow();
  const { sheet } = classes;
  return items.map(({ question, questionColor, answer, answerColor }, row) => (
    <TouchableOpacity
      // biome-ignore lint/suspicious/noArrayIndexKey: what is open stays open by position while a search changes the list
      key={row}
      role="group"
      aria-label={question}
      className={`${sheet}.itemContainer`}
      onPress={() => toggle(row)}
    >
      <TouchableOpacity className={`${sheet}.questionContainer`} aria-expanded={row === openRow} onPress={() => toggle(row)}>
        <Text className={`${sheet}.question`} defaultStyle={tinted(questionColor)}>
          {question}
        </Text>
        <Icon name={row === openRow ? 'remove' : 'add'} className={classes.questionIcon} />
      </TouchableOpacity>
      {row === openRow && !!answer && (
        <View className={`${sheet}.answerContainer`}>
          <HtmlText content={answer} className={classes.answer} boldClassName={classes.answerBold} color={answerColor} />
        </View>
      )}
    </TouchableOpacity>
  ));
};

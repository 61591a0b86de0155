import { Text } from '@/framework/ui/components';
import { Icon, TouchableOpacity, View } from '@/framework/ui/kit';
import { FaqList } from './FaqList';
import { type QuestionClasses, type QuestionSection, tinted } from './questions';
import { useOpenRow } from './useOpenRow';

/** Collapsible titles, with the questions of the open one under it. */
export const QuestionSections = ({ sections, classes }: { sections: QuestionSection[]; classes: QuestionClasses }) => {
  const { openRow, toggle } = useOpenRow();
  return sections.map(({ title, color, items }, row) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: what is open stays open by position while a search changes the list
    <View key={row}>
      <TouchableOpacity className={classes.sectionRow} aria-expanded={row === openRow} onPress={() => toggle(row)}>
        <Text className={classes.sectionTitle} defaultStyle={tinted(color)}>
          {title}
        </Text>
        <Icon
          name={row === openRow ? 'arrow-up' : 'arrow-down'}
          className={`${classes.sheet}.arrowIcon`}
          defaultStyle={tinted(color)}
        />
      </TouchableOpacity>
      {row === openRow && <FaqList items={items} classes={classes} />}
    </View>
  ));
};

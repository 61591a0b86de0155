import { type ReactNode, useState } from 'react';
import { Text } from '@/framework/ui/components';
import { ScrollView, TouchableOpacity, View } from '@/framework/ui/kit';
import type { CategoryButton, ListLink } from './specialPageContent';

interface Props {
  categories: CategoryButton[];
  openList: (link: ListLink) => void;
}

const SHEET = 'specialPages.views.titlesSlider';
const SLOP = { top: 6, bottom: 6 };

/** The margins of a button by its place in the row. */
const spacing = (place: number, { length }: unknown[], inset: 12 | 20) =>
  [place === 0 && (`${SHEET}.marginLeft${inset}` as const), `${SHEET}.marginRight${place === length - 1 ? inset : ''}`] as const;

const Row = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} bounces={false}>
    {children}
  </ScrollView>
);

/** A row of category buttons. A group's button unfolds a second row. */
export const TitlesSlider = ({ categories, openList }: Props) => {
  const [openGroup, setOpenGroup] = useState<CategoryButton>();

  const leaveFor = (link: ListLink) => {
    setOpenGroup(undefined);
    openList(link);
  };
  // While one group is open, a press on any group only closes it.
  const press = (category: CategoryButton) =>
    category.subCategories ? setOpenGroup(openGroup ? undefined : category) : leaveFor(category);

  return (
    <View className={`${SHEET}.container`}>
      <Row>
        {categories.map((category, place) => (
          <TouchableOpacity
            key={category.place}
            className={[
              `${SHEET}.btnWrapper`,
              ...spacing(place, categories, 20),
              category === openGroup && `${SHEET}.selectedCategory`,
            ]}
            defaultStyle={{ backgroundColor: category.backgroundColor }}
            aria-expanded={category.subCategories && category === openGroup}
            hitSlop={SLOP}
            onPress={() => press(category)}
          >
            <Text className={`${SHEET}.btnText`} defaultStyle={{ color: category.color }}>
              {category.title}
            </Text>
          </TouchableOpacity>
        ))}
      </Row>
      {openGroup?.subCategories && (
        <View className={`${SHEET}.subScrollWrapper`}>
          <Row>
            {openGroup.subCategories.map((link, place, links) => (
              <TouchableOpacity
                key={link.place}
                className={[`${SHEET}.subBtnWrapper`, ...spacing(place, links, 12)]}
                hitSlop={SLOP}
                onPress={() => leaveFor(link)}
              >
                <Text className={`${SHEET}.subBtnText`}>{link.title}</Text>
              </TouchableOpacity>
            ))}
          </Row>
        </View>
      )}
    </View>
  );
};

/*
 * Shows what scrolls or slides: two kinds of list, tabs and a bottom sheet. Each page writes the
 * events of its component into a log above it, where the order and the values can be read.
 */
import { useRef } from 'react';
import { Text } from '@/framework/ui/components';
import {
  BottomSheet,
  type BottomSheetHandle,
  Button,
  Container,
  Content,
  FlatList,
  RecyclingList,
  TabView,
  View,
} from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import { centred } from '@/src/themes/looks';
import { useLog } from '@/tests/gallery/useLog';

/**
 * In two columns of cells 200 high these make 500 lines, 100000 in height, far more than a screen
 * holds.
 */
const ROWS = Array.from({ length: 1000 }, (_, place) => `Row ${place}`);
const cell = { ...centred, height: 200, borderWidth: 1, borderColor: Colors.lightGray };
/**
 * Kept outside the component, like `renderRow`, so that the list gets the same functions again
 * when a log entry renders the page anew.
 */
const keyOf = (row: string) => row;
const renderRow = ({ item }: { item: string }) => (
  <View defaultStyle={cell}>
    <Text>{item}</Text>
  </View>
);

/**
 * Makes a page for one kind of list, so both get identical props. It is called once per list at
 * module level; a call during rendering would give a new component type each time and mount the
 * list afresh.
 */
const listSection = (List: typeof FlatList | typeof RecyclingList) => () => {
  const [log, logView] = useLog();
  return (
    <Container>
      {logView}
      <List
        data={ROWS}
        numColumns={2}
        keyExtractor={keyOf}
        renderItem={renderRow}
        onRefresh={() => log('refresh')}
        onScrollEnd={({ y }) => log(`rest ${y}`)}
        onViewItems={(batch) => log(`seen ${batch.map(({ index }) => index).join('+')}`)}
      />
    </Container>
  );
};
export const PlainList = listSection(FlatList);
export const LongList = listSection(RecyclingList);

/**
 * Fifteen cells of 200 add up to 3000, enough to scroll. The label is put before each row, as in
 * 'Women: Row 0', to tell the tabs' contents apart.
 */
const Page = ({ tabLabel }: { tabLabel: string }) => (
  <Content
    options={{ scrollTop: true }}
    scrollTopContainerClassName="custom.alignSelf.flexEnd"
    scrollTopIconClassName="custom.spacing.p15"
  >
    {ROWS.slice(0, 15).map((row) => (
      <View key={row}>{renderRow({ item: `${tabLabel}: ${row}` })}</View>
    ))}
  </Content>
);

export const Tabs = () => {
  const [log, logView] = useLog();
  return (
    <Container>
      {logView}
      <TabView onChangeTab={({ prevTabIndex, currentTabIndex }) => log(`${prevTabIndex} to ${currentTabIndex}`)}>
        <Page tabLabel="Women" />
        <Page tabLabel="Men" />
        <Page tabLabel="Children" />
        <Page tabLabel="Shoes and accessories for all" />
      </TabView>
    </Container>
  );
};

export const Sheet = () => {
  // The sheet is opened and closed through this handle, not by a prop; it is null until the sheet
  // has mounted.
  const sheet = useRef<BottomSheetHandle>(null);
  const [log, logView] = useLog();
  return (
    <Container>
      {logView}
      <Button text={{ tr: 'Aç', en: 'Open' }} onPress={() => sheet.current?.present()} />
      <BottomSheet ref={sheet} label="Sheet" onChange={(stop) => log(`stop ${stop}`)} onDismiss={() => log('dismissed')}>
        <Button text={{ tr: 'Kapat', en: 'Close' }} onPress={() => sheet.current?.dismiss()} />
      </BottomSheet>
    </Container>
  );
};

import type { SearchGroup } from '@/framework/containers/search/records';
import { Language, texts } from '@/framework/core/locale/language';
import { BarcodeButton } from '@/framework/screens/discovery/shared/BarcodeButton';
import { Page } from '@/framework/screens/shared/Page';
import { Icon, Input, spoken, View } from '@/framework/ui/kit';
import { CategoryResults } from './CategoryResults';
import { ProductResults } from './ProductResults';
import type { SearchScreen } from './useSearch';

/** Other suggestions are another block, so that their strip starts at its first card. */
const keyOf = ({ type, entries }: SearchGroup) => [type, ...entries.map(({ label }) => label)].join();

const scannerTitle = (searchKey?: string) =>
  searchKey ? `${Language.translate(texts().search.PAGE_TITLE)} : ${searchKey}` : texts().barcodeScanner.PAGE_TITLE;

export const SearchGrid = ({
  input,
  text,
  searchKey,
  groups,
  onChangeText,
  onSubmit,
  openCategory,
  openProduct,
}: SearchScreen) => (
  <Page className="search.gridElements.container" contentClassName="search.gridElements.content">
    <View className="search.gridElements.searchContainer">
      <Icon name="search" className="search.gridElements.searchIcon" />
      <Input
        fwRef={input}
        role="searchbox"
        aria-label={spoken(texts().search.INPUT_PLACEHOLDER)}
        containerClassName="search.gridElements.inputContainer"
        className="search.gridElements.searchInput"
        value={text}
        placeholder={searchKey}
        enterKeyHint="search"
        autoCapitalize="none"
        autoCorrect={false}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmit}
      />
      <BarcodeButton title={scannerTitle(searchKey)} searchKey={searchKey} />
    </View>
    {groups
      .filter(({ entries }) => entries.length > 0)
      .map((group) =>
        group.type === 'Category' ? (
          <CategoryResults key={keyOf(group)} entries={group.entries} onPress={openCategory} />
        ) : (
          <ProductResults key={keyOf(group)} entries={group.entries} onPress={openProduct} />
        ),
      )}
  </Page>
);

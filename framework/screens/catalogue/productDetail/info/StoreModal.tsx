import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import {
  Container,
  FlatList,
  Icon,
  Modal,
  SafeAreaView,
  Spinner,
  spoken,
  TextField,
  TouchableOpacity,
  View,
} from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import { StoreItem } from './StoreItem';
import { readStores, type Store, storesIn } from './storeStock';
import { useFetched } from './useFetched';

const StoreList = ({ stores, onLeave }: { stores: Store[]; onLeave: () => void }) => {
  const [query, setQuery] = useState('');
  return (
    <>
      <View className="productDetail.store.searchInputContainer">
        <Icon name="search" className="productDetail.store.searchIcon" />
        <TextField
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          className="productDetail.store.searchInput"
          placeholder={texts().product.PLACEHOLDER}
          options={{ placeholderColor: Colors.placeholder }}
          value={query}
          onChangeText={setQuery}
        />
      </View>
      <FlatList
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        data={storesIn(stores, query)}
        keyExtractor={(_store, place) => String(place)}
        renderItem={({ item }) => <StoreItem store={item} onLeave={onLeave} />}
        ListEmptyComponent={
          <Text role="status" className="productDetail.store.listEmptyText">
            {texts().product.NOT_FOUND_TEXT}
          </Text>
        }
      />
    </>
  );
};

/** The stores that hold a product, over the whole screen. Its header is the accordion's row, and closes it as that would. */
export const StoreModal = ({ pk, onClose }: { pk: number; onClose: () => void }) => {
  const { loading, data: stores, failed } = useFetched(`retail_store_stock/${encodeURIComponent(pk)}/`, readStores);
  const { STORE_TITLE, STORE_ERROR } = texts().product;

  return (
    <Modal animationType="slide" aria-label={spoken(STORE_TITLE)}>
      <SafeAreaView>
        <Container excludeEdges={['top', 'bottom']}>
          <TouchableOpacity aria-expanded activeOpacity={0.9} className="productDetail.store.toggleButton" onPress={onClose}>
            <View className="productDetail.store.row">
              <Icon name="product-store" className="productDetail.store.toggleButtonIcon" />
              <Text className="productDetail.store.toggleButtonTitle">{STORE_TITLE}</Text>
            </View>
            <Icon name="remove" className="productDetail.store.icon" />
          </TouchableOpacity>
          {!!stores?.length && <StoreList stores={stores} onLeave={onClose} />}
          {loading && <Spinner containerClassName="productDetail.store.spinner" />}
          {failed && (
            <Text role="alert" className="productDetail.store.listEmptyText">
              {STORE_ERROR}
            </Text>
          )}
        </Container>
      </SafeAreaView>
    </Modal>
  );
};

import { texts } from '@/framework/core/locale/language';
import { upperCase } from '@/framework/core/locale/letterCase';
import { LoadFailure } from '@/framework/screens/shared/LoadFailure';
import { LoadMoreLine } from '@/framework/screens/shared/LoadMoreLine';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Icon, spoken, TouchableOpacity, View } from '@/framework/ui/kit';
import { AddressCard } from './AddressCard';
import type { AddressScreen } from './useAddress';

const SHEET = 'address.gridElements';

const AddButton = ({ look, onPress }: { look: 'addBtn' | 'addBtnDark'; onPress: () => void }) => (
  <View className={`${SHEET}.addBtnContainer`}>
    <TouchableOpacity className={`${SHEET}.${look}Wrapper`} hitSlop={2} onPress={onPress}>
      <Icon name="add" className={`${SHEET}.${look}Icon`} />
      <Text className={`${SHEET}.${look}Text`}>{texts().address.ADD_ADDRESS}</Text>
    </TouchableOpacity>
  </View>
);

const NoAddresses = ({ addAddress }: AddressScreen) => (
  <>
    <View className={`${SHEET}.emptyAddressIconWrapper`}>
      <Icon name="noaddress" className={`${SHEET}.emptyAddressIcon`} />
    </View>
    <Text className={`${SHEET}.emptyAddressTitle`}>{texts().address.EMPTY_LIST_TITLE}</Text>
    <Text className={`${SHEET}.emptyAddressDescription`}>{texts().address.EMPTY_LIST_DESCRIPTION}</Text>
    <AddButton look="addBtnDark" onPress={addAddress} />
  </>
);

const Cards = ({ addresses, next, infinitePending, editAddress, removeAddress, handleEndReached }: AddressScreen) => (
  <>
    {addresses.map((address) => (
      <AddressCard
        key={address.pk}
        address={address}
        onEdit={() => editAddress(address)}
        onRemove={() => removeAddress(address.pk)}
      />
    ))}
    <LoadMoreLine
      next={next}
      pending={infinitePending}
      text={upperCase(spoken(texts().address.ALL_ADDRESS))}
      className={['custom.alignSelf.center', 'custom.spacing.mt30']}
      textClassName={`${SHEET}.addressContentTitle`}
      onPress={handleEndReached}
    />
  </>
);

export const AddressGrid = (screen: AddressScreen) => {
  const { addresses, hasPages, pending, failed } = screen;
  return (
    <Page className={`${SHEET}.mainContainer`} contentClassName={`${SHEET}.mainContent`} pending={pending}>
      {hasPages && addresses.length === 0 ? (
        <NoAddresses {...screen} />
      ) : (
        <>
          <AddButton look="addBtn" onPress={screen.addAddress} />
          {hasPages && <Cards {...screen} />}
          {failed && <LoadFailure />}
        </>
      )}
    </Page>
  );
};

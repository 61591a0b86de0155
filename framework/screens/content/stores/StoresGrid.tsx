import { texts } from '@/framework/core/locale/language';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Container, Content, Header } from '@/framework/ui/kit';
import { pluginRegistry } from '@/plugins';
import { PlacePicker } from './PlacePicker';
import { keyOf } from './requests';
import { ShopRow } from './ShopRow';
import { ShopsMap } from './ShopsMap';
import type { StoresScreen } from './useStores';

const Locator = ({ country, city, township, shops, rows, pickRow, ...regions }: Omit<StoresScreen, 'page'>) => {
  const { PICK_COUNTRY, PICK_CITY, PICK_DISTRICT, NO_STORES } = texts().stores;
  return (
    <>
      {!!shops?.length && pluginRegistry.VoreltMaps.isAvailable() && <ShopsMap shops={shops} {...regions} />}
      <PlacePicker {...country} label="label" placeholder={PICK_COUNTRY} />
      <PlacePicker {...city} label="label" placeholder={PICK_CITY} />
      <PlacePicker {...township} label="label" placeholder={PICK_DISTRICT} />
      {rows.map((shop, position) => (
        <ShopRow key={keyOf(shop)} shop={shop} onPress={() => pickRow(position)} />
      ))}
      {shops?.length === 0 && <Text className="stores.gridElements.noStore">{NO_STORES}</Text>}
    </>
  );
};

/** The header scrolls with the page, but stays in reach while there is nothing to scroll. */
export const StoresGrid = ({ page, ...locator }: StoresScreen) =>
  page.pending || page.failed ? (
    <Page className="stores.gridElements.container" {...page}>
      <Locator {...locator} />
    </Page>
  ) : (
    <Container className="stores.gridElements.container">
      <Content>
        <Header excludeRight />
        <Locator {...locator} />
      </Content>
    </Container>
  );

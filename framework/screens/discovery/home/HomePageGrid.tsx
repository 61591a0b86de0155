import { Language, texts } from '@/framework/core/locale/language';
import { BarcodeButton } from '@/framework/screens/discovery/shared/BarcodeButton';
import { basketOnly } from '@/framework/screens/shared/basketOnly';
import { Logo } from '@/framework/screens/shared/Logo';
import { SearchBar } from '@/framework/screens/shared/SearchBar';
import { Container, Header, View } from '@/framework/ui/kit';
import { TextIconBanner } from './TextIconBanner';
import type { HomePageScreen } from './useHomePage';
import { WidgetList } from './WidgetList';

const logo = () => <Logo />;
const scannerTitle = (searchKey?: string) =>
  searchKey
    ? `${Language.translate(texts().barcodeScanner.PAGE_TITLE)} : ${searchKey}`
    : Language.translate(texts().search.PAGE_TITLE);

export const HomePageGrid = ({ widgets, pending, searchKey, strip, awaitsStrip }: HomePageScreen) => (
  <Container className="homePage.gridElements.container">
    <Header className="homePage.gridElements.header" bodyContent={logo} rightContent={basketOnly} />
    <SearchBar sheet="homePage.gridElements">
      <BarcodeButton title={scannerTitle(searchKey)} searchKey={searchKey} />
    </SearchBar>
    {strip && <TextIconBanner widgetData={strip} />}
    <View className="homePage.gridElements.tabViewContainer" defaultStyle={{ opacity: awaitsStrip ? 0 : 1 }}>
      {Object.entries(widgets).map(([groupKey, group]) => (
        <WidgetList
          // Other widgets under the same group key are a new list, which starts at its top.
          key={[groupKey, ...group.map(({ widget_slug }) => widget_slug)].join()}
          groupKey={groupKey}
          widgets={group}
          pending={pending}
        />
      ))}
    </View>
  </Container>
);

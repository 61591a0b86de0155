import { Logo } from '@/framework/screens/shared/Logo';
import { SearchBar } from '@/framework/screens/shared/SearchBar';
import { Container, Header, type HeaderProps, View } from '@/framework/ui/kit';
import { TextIconBanner } from './TextIconBanner';
import type { HomePageScreen } from './useHomePage';
import { WidgetList } from './WidgetList';

const logo = () => <Logo />;
const basketAlone: HeaderProps['rightContent'] = (renderButton) => renderButton('basket');

export const HomePageGrid = ({ widgets, pending, strip, awaitsStrip }: HomePageScreen) => (
  <Container className="homePage.gridElements.container">
    <Header className="homePage.gridElements.header" bodyContent={logo} rightContent={basketAlone} />
    <SearchBar sheet="homePage.gridElements" />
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

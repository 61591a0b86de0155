import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/core';
import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react';
import { createContext, type ReactElement, type ReactNode, useContext } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { staticTextMaps } from '@/config/staticTextMaps';
import type { Json } from '@/framework/core/http/request';
import { CurrencyService } from '@/framework/core/locale/currency';
import { Language } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { initStyles } from '@/framework/ui/styles';
import { styles } from '@/src/themes/styles';
import { openCore } from './core';

initStyles(styles);

const NO_NOTCH = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const ScreenContent = createContext<ReactNode>(null);

const { Navigator, Screen } = createNavigatorFactory((props: { children: ReactNode }) => {
  const { descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{Object.values(descriptors)[0]?.render()}</NavigationContent>;
})();
const OnlyScreen = () => useContext(ScreenContent);

interface Surroundings {
  language?: 'tr' | 'en';
  /** Slices of the store, each as it stays. */
  state?: Record<string, object>;
}

/** Renders a component as the only screen of an app. `opened` lists the routes that it asked for, with their parameters. */
export const renderScreen = (element: ReactElement, { language = 'tr', state = {} }: Surroundings = {}) => {
  const core = openCore({
    slices: Object.fromEntries(Object.entries(state).map(([name, slice]) => [name, { reducer: () => slice }])),
  });
  ServiceContainer.add('language', Language.getLanguage(staticTextMaps.languageConfig, language));
  ServiceContainer.add('currency', CurrencyService.getDefaultCurrency());

  const opened: Json[] = [];
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={ServiceContainer.get('store')}>
      <SafeAreaProvider initialMetrics={NO_NOTCH}>
        <ScreenContent value={children}>
          <NavigationContainer onUnhandledAction={({ payload }) => opened.push(payload)}>
            <Navigator>
              <Screen name="Test" component={OnlyScreen} />
            </Navigator>
          </NavigationContainer>
        </ScreenContent>
      </SafeAreaProvider>
    </Provider>
  );
  return { ...render(element, { wrapper }), ...core, opened };
};

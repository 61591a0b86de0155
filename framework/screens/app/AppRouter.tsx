import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { reportNavigation } from '@/framework/core/navigation/reportNavigation';
import { NavigationService, navigationRef } from '@/framework/core/navigation/service';
import { onAppState } from '@/framework/core/platform/appState';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { appOnBackground, appOnForeground, handleInitialParams } from '@/framework/core/store/appEvents';
import { _createStore } from '@/framework/core/store/createStore';
import { SnackBar } from '@/framework/screens/shared/SnackBar';
import { behaveLikePhone, declareLanguage } from '@/framework/ui/platform/browserFrame';
import { Colors } from '@/framework/ui/tokens';
import { appServices } from './appServices';
import { AlertComponent, NetworkModal } from './overlays';

interface Props {
  router: ComponentType;
  /** What the platform launched the app with. */
  initialProps: object;
}

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.background } };

const onStateChange: typeof reportNavigation = (...state) => {
  reportNavigation(...state);
  // A new language always leads through the start-up screen.
  const language = ServiceContainer.get('language');
  if (language) declareLanguage(language.key);
};

/** The store, the navigation, and what lies below and over all screens. */
export const AppRouter = ({ router: Router, initialProps }: Props) => {
  useEffect(() => handleInitialParams(initialProps), [initialProps]);
  useEffect(() => onAppState({ active: appOnForeground, background: appOnBackground }), []);
  useEffect(() => behaveLikePhone(navigationRef), []);
  useEffect(() => () => NavigationService.setIsReady(false), []);

  return (
    <Provider store={_createStore(ServiceContainer.get('dataContainers'))}>
      <View style={styles.column}>
        {/* What floats over the screens is measured from this view's foot, and so rises with the snack bar. */}
        <View style={styles.column}>
          <NavigationContainer
            ref={navigationRef}
            theme={theme}
            documentTitle={{ enabled: false }}
            onReady={() => NavigationService.setIsReady(true)}
            onStateChange={onStateChange}
            // Links and content may name a route that this edition doesn't have.
            onUnhandledAction={() => {}}
          >
            <Router />
          </NavigationContainer>
        </View>
        <NetworkModal />
        <SnackBar />
        <AlertComponent />
      </View>
      <appServices.DeepLink />
      <appServices.ModalView />
    </Provider>
  );
};

const styles = StyleSheet.create({ column: { flex: 1 } });

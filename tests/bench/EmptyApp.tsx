// The packages that the app loads at its start, and no others.
import '@expo/react-native-action-sheet';
import '@react-navigation/bottom-tabs';
import '@shopify/flash-list';
import 'axios';
import 'expo-font';
import 'expo-localization';
import 'expo-splash-screen';
import 'react-native-mask-input';
import 'redux-thunk';
import 'validate.js';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

const store = legacy_createStore(() => null);
const Stack = createStackNavigator();

const Greeting = () => <Text role="heading">Merhaba</Text>;

/** A store, a stack and one text: it asks no shop and waits for no font. */
export const EmptyApp = () => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Greeting" component={Greeting} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
);

import { buildSync } from 'esbuild';

// The two apps that the real one is held against. They import nothing of the project, so nothing it adds can slow them.

const EMPTY_APP = `
  import { NavigationContainer } from '@react-navigation/native';
  import { createStackNavigator } from '@react-navigation/stack';
  const Stack = createStackNavigator();
  const Hello = () => <Text role="heading">Merhaba</Text>;
  const App = () => <NavigationContainer><Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Hello" component={Hello} /></Stack.Navigator></NavigationContainer>;`;

const BARE_LIST = `
  import { FlashList } from '@shopify/flash-list';
  const tile = ({ item }) => <View role="group" aria-label={item.name} style={{ height: 330, paddingHorizontal: 14 }}>
    <img key={item.picture} src={item.picture} alt="" decoding="async" style={{ height: 210, objectFit: 'cover' }} />
    <Text numberOfLines={1}>{item.name}</Text><Text>{item.price}</Text></View>;
  const App = () => <View style={{ flex: 1 }}><FlashList data={tiles} numColumns={2} renderItem={tile} /></View>;`;

const bundle = (app: string) => {
  const contents = `import { AppRegistry, Text, View } from 'react-native'; ${app}
    AppRegistry.registerComponent('main', () => App);
    AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });`;
  return buildSync({
    stdin: { contents, loader: 'jsx', resolveDir: __dirname },
    ...{ bundle: true, minify: true, write: false, jsx: 'automatic', logLevel: 'error', tsconfigRaw: '{}' },
    alias: { 'react-native': 'react-native-web' },
    loader: { '.js': 'jsx', '.png': 'dataurl' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js'],
    define: { __DEV__: 'false', global: 'globalThis', 'process.env.NODE_ENV': '"production"' },
  }).outputFiles?.[0]?.text;
};

const pageOf = (
  script: string,
) => `<!doctype html><meta charset="utf-8"><div id="root"></div><script src="${script}" defer></script>
  <style>html, body, #root { display: flex; width: 100%; height: 100%; margin: 0; overflow: hidden }</style>`;

/** Their files by path. */
export const buildYardsticks = (): Record<string, string | undefined> => ({
  '/empty.html': pageOf('/empty.js'),
  '/empty.js': bundle(EMPTY_APP),
  '/bare.html': pageOf('/bare.js'),
  '/bare.js': bundle(BARE_LIST),
});

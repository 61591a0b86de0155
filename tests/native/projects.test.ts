import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { projectConfig } from '@/config/project';
import {
  filesIn,
  makeNativeProjects,
  matches,
  type NativeProjects,
  plistValues,
  runNode,
  scratchFolder,
} from '@/tests/support/nativeProjects';
import { EXPO, ROOT } from '@/tools/native/prebuild';

const MINUTES = 60_000;
const SDKS = [
  'react-native-adjust',
  'react-native-fbsdk-next',
  '@react-native-firebase/app',
  '@react-native-firebase/analytics',
  '@react-native-firebase/messaging',
  '@sentry/react-native',
];
/** What the app or a package can ask for, and what the store finds in the packages' code. */
const USAGES = [
  'Camera',
  'LocationAlwaysAndWhenInUse',
  'LocationWhenInUse',
  'Motion',
  'PhotoLibraryAdd',
  'PhotoLibrary',
  'UserTracking',
];
const PERMISSIONS = ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', 'ACCESS_NETWORK_STATE', 'CAMERA', 'INTERNET', 'WAKE_LOCK'];

const [plainFolder, fullFolder, exportFolder] = [scratchFolder(), scratchFolder(), scratchFolder()];
const firebaseFiles = (folder: string) => ({
  GOOGLE_SERVICES_JSON: join(folder, 'google-services.json'),
  GOOGLE_SERVICES_PLIST: join(folder, 'GoogleService-Info.plist'),
});

const NO_ACCOUNT = { EXPO_PUBLIC_BASE_URL: 'http://localhost:8081/', ...firebaseFiles(plainFolder) };
const BUILD_KEYS = {
  GOOGLE_API_KEY: 'made-up-map-key',
  FACEBOOK_CLIENT_TOKEN: 'made-up-client-token',
  SENTRY_AUTH_TOKEN: 'made-up-upload-token',
};
const ACCOUNTS = {
  ...BUILD_KEYS,
  ...firebaseFiles(fullFolder),
  EXPO_PUBLIC_BASE_URL: 'https://www.made-up.example/',
  EXPO_PUBLIC_ADJUST_APP_TOKEN: 'madeupadjust',
  EXPO_PUBLIC_FACEBOOK_APP_ID: '123456789012345',
  EXPO_PUBLIC_SENTRY_DSN: 'https://made-up@crashes.example/1',
  EXPO_PUBLIC_WEBINSTATS_COMPANY_ID: '1',
  EXPO_PUBLIC_WEBINSTATS_DOMAIN: 'madeup',
  SENTRY_ORG: 'made-up-organization',
  SENTRY_PROJECT: 'made-up-project',
};

/** Built-ins of other engines. The compiler and the browser know them all. */
const LACKING = [
  '.toSorted(',
  'Object.groupBy',
  'Map.groupBy',
  'Promise.withResolvers',
  'Promise.try',
  'Array.fromAsync',
  'Intl.PluralRules',
  'Intl.ListFormat',
  'Intl.RelativeTimeFormat',
  'Intl.Segmenter',
];

const projects = {} as Record<'plain' | 'full', NativeProjects>;
beforeAll(async () => {
  writeFileSync(ACCOUNTS.GOOGLE_SERVICES_JSON, '{}');
  writeFileSync(ACCOUNTS.GOOGLE_SERVICES_PLIST, '<plist version="1.0"><dict/></plist>');
  [projects.plain, projects.full] = await Promise.all([
    makeNativeProjects(plainFolder, NO_ACCOUNT),
    makeNativeProjects(fullFolder, ACCOUNTS),
  ]);
}, 5 * MINUTES);

const pushFiles = ({ files }: NativeProjects) => files.flatMap((file) => file.match(/notification_\w+\.\w+$/) ?? []).sort();

describe.each(['plain', 'full'] as const)('the %s projects', (kind) => {
  test("have the app's own text for each usage that needs one, and no other", () => {
    const { infoPlist } = projects[kind];
    const usageTexts = matches(infoPlist, /<key>(\w+UsageDescription)</g).map((key) => [key, ...plistValues(infoPlist, key)]);
    const ownTexts = new Map(Object.entries(projectConfig.ios.infoPlist));
    const keys = USAGES.map((usage) => `NS${usage}UsageDescription`);
    expect(usageTexts.sort()).toEqual(keys.map((key) => [key, ownTexts.get(key)]).sort());
  });

  test('start the iOS app in a scene, without which a build by Xcode 27 stops at launch', () => {
    const { read, infoPlist } = projects[kind];
    const appDelegate = read('ios/BelisaNilo/AppDelegate.swift');
    expect(plistValues(infoPlist, 'UISceneDelegateClassName')).toEqual(['EXExpoAppSceneDelegate']);
    expect(appDelegate).toContain('class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider {');
    expect(appDelegate).not.toContain('startReactNative');
    expect(appDelegate.includes('FirebaseApp.configure()')).toBe(kind === 'full');
  });

  test('let no splash stay over the Android app, no second finger end it, and no label lose its last word', () => {
    const { read } = projects[kind];
    const activity = read('android/app/src/main/java/com/vorelt/dozovarare/MainActivity.kt');
    expect(activity).toMatch(/override fun onRestart\(\) \{[^}]*setOnExitAnimationListener \{ it\.remove\(\) \}/);
    expect(activity).toMatch(/override fun dispatchTouchEvent[^}]*super\.dispatchTouchEvent\(event\)\s*\} catch/);
    const [theme] = matches(read('android/app/src/main/res/values/styles.xml'), /<style name="AppTheme"(.*?)<\/style>/gs);
    expect(theme).toMatch(/"android:useBoundsForWidth"[^>]*>false</);
  });

  test('stay light, share their build number and refuse plain http to the internet', () => {
    const { read, infoPlist, manifest } = projects[kind];
    expect(read('android/app/src/main/res/values/strings.xml')).toMatch(/user_interface_style"[^>]*>light</);
    expect(plistValues(infoPlist, 'UIUserInterfaceStyle')).toEqual(['Light']);
    expect(plistValues(infoPlist, 'CFBundleVersion')).toEqual(matches(read('android/app/build.gradle'), /versionCode (\d+)/g));
    expect(infoPlist).toMatch(/NSAllowsArbitraryLoads<\/key>\s*<false/);
    expect(manifest).not.toContain('usesCleartextTraffic');
  });

  test('can go to the stores', () => {
    const { read, infoPlist } = projects[kind];
    expect(infoPlist).toMatch(/ITSAppUsesNonExemptEncryption<\/key>\s*<false/);
    const [signing = '', builds = ''] = matches(
      read('android/app/build.gradle'),
      /^ {4}(?:signingConfigs|buildTypes) \{(.*?)^ {4}\}/gms,
    );
    expect(signing).toMatch(/release \{\s*storeFile .*'ANDROID_KEYSTORE'/);
    expect(builds).toMatch(/release \{[^}]*signingConfig signingConfigs.findByName\('release'\) \?: signingConfigs.debug\n/);
  });

  test('leave package.json as it is', () => {
    expect(projects[kind].read('package.json')).toBe(readFileSync(join(ROOT, 'package.json'), 'utf8'));
  });
});

describe('without any account, for a local shop', () => {
  test('Android asks only for what a feature needs, and iOS for nothing that must be signed', () => {
    expect(projects.plain.permissions).toEqual(PERMISSIONS);
    expect(projects.plain.entitlements).not.toContain('<key>');
  });

  test("only the app's own scheme opens it", () => {
    const { manifest, infoPlist } = projects.plain;
    expect(matches(manifest.replace(/<queries>.*<\/queries>/s, ''), /android:scheme="(.*?)"/g)).toEqual(['dozovarare']);
    expect(plistValues(infoPlist, 'CFBundleURLSchemes')).toEqual(['dozovarare', 'com.vorelt.dozovarare']);
  });

  test('no outside service is linked or configured', () => {
    const { linked, files, read, manifest, infoPlist } = projects.plain;
    expect([...linked.android, ...linked.ios].filter((name) => SDKS.includes(name))).toEqual([]);
    expect(read('ios/Podfile')).toMatch(/use_expo_modules!\(exclude: .*react-native-fbsdk-next/);
    expect([manifest, infoPlist, ...files].join()).not.toMatch(/facebook|firebase|sentry|google-?service|API_KEY/i);
    expect(pushFiles(projects.plain)).toEqual([]);
  });
});

describe('with made-up accounts, for an https shop', () => {
  test("the shop's pages open the app", () => {
    const { manifest, entitlements } = projects.full;
    const [verified = ''] = matches(manifest, /autoVerify="true"(.*?)<\/intent-filter>/gs);
    expect(matches(verified, /scheme="https" android:host="(.*?)"/g)).toEqual(['made-up.example', 'www.made-up.example']);
    expect(plistValues(entitlements, 'com.apple.developer.associated-domains')).toEqual([
      'applinks:made-up.example',
      'applinks:www.made-up.example',
    ]);
  });

  test('every service is linked and has its keys', () => {
    const { linked, read, manifest, infoPlist } = projects.full;
    expect(linked).toEqual({ android: expect.arrayContaining(SDKS), ios: expect.arrayContaining(SDKS) });
    expect(manifest).toContain(`geo.API_KEY" android:value="${BUILD_KEYS.GOOGLE_API_KEY}"`);
    expect(read('android/app/src/main/res/values/strings.xml')).toContain(BUILD_KEYS.FACEBOOK_CLIENT_TOKEN);
    expect(plistValues(infoPlist, 'FacebookClientToken')).toEqual([BUILD_KEYS.FACEBOOK_CLIENT_TOKEN]);
    expect(plistValues(infoPlist, 'CFBundleURLSchemes')).toEqual(['dozovarare', 'com.vorelt.dozovarare', 'fb123456789012345']);
    expect(read('android/app/google-services.json')).toBe('{}');
    expect(read('ios/BelisaNilo.xcodeproj/project.pbxproj')).toContain('GoogleService-Info.plist in Resources');
    for (const platform of ['android', 'ios']) expect(read(`${platform}/sentry.properties`)).toContain(ACCOUNTS.SENTRY_PROJECT);
  });

  test('every Firebase pod is linked statically, and the social SDK has one version', () => {
    const { read } = projects.full;
    const folder = join(ROOT, 'node_modules/@react-native-firebase');
    const pods = filesIn(folder).flatMap((file) => file.match(/(\w+)\.podspec$/)?.[1] ?? []);
    expect(JSON.parse(JSON.parse(read('ios/Podfile.properties.json'))['ios.forceStaticLinking']).sort()).toEqual(pods.sort());
    expect(read('android/build.gradle')).toMatch(/^ext\.facebookSdkVersion = '\d+\.\d+\.\d+'$/m);
    expect(read('ios/Podfile')).toMatch(/^ {2}pod 'FBSDKCoreKit', '\d+\.\d+\.\d+'$/m);
  });

  test("the social network may match the app's events with its ads", () => {
    const { manifest, infoPlist } = projects.full;
    for (const name of ['AutoLogAppEventsEnabled', 'AdvertiserIDCollectionEnabled']) {
      expect(manifest).toMatch(new RegExp(`facebook.sdk.${name}" android:value="true"`));
      expect(infoPlist).toMatch(new RegExp(`<key>Facebook${name}</key>\\s*<true/>`));
    }
  });

  test('push has its permission, entitlement, icon and sounds', () => {
    const { permissions, entitlements, manifest, read } = projects.full;
    expect(permissions).toEqual([...PERMISSIONS, 'AD_ID', 'POST_NOTIFICATIONS'].sort());
    expect(matches(entitlements, /<key>(.*?)</g).sort()).toEqual(['aps-environment', 'com.apple.developer.associated-domains']);
    expect(manifest).toContain('@drawable/notification_icon');
    expect(read('ios/BelisaNilo.xcodeproj/project.pbxproj')).toContain('notification_ios_sound.mp3 in Resources');
    expect(pushFiles(projects.full)).toEqual([
      'notification_android_sound.mp3',
      'notification_icon.png',
      'notification_ios_sound.mp3',
    ]);
  });

  test('the upload token is written to no file', () => {
    expect(projects.full.files.filter((file) => readFileSync(file).includes(BUILD_KEYS.SENTRY_AUTH_TOKEN))).toEqual([]);
  });
});

describe('the bundles', () => {
  let manifest = '';
  let exported: string[] = [];
  beforeAll(async () => {
    const bundle = (platform: string, ...options: string[]) =>
      runNode([EXPO, 'export', '-p', platform, ...options, '--output-dir', join(exportFolder, platform)], ACCOUNTS);
    // One stays JavaScript: bytecode doesn't show of which object a function is.
    [manifest] = await Promise.all([
      runNode([EXPO, 'config', '--type', 'public', '--json'], ACCOUNTS),
      bundle('ios'),
      bundle('android', '--no-bytecode'),
    ]);
    exported = filesIn(exportFolder);
  }, 15 * MINUTES);

  const holding = (text: string) => exported.filter((file) => readFileSync(file).includes(text));

  test('hold no build-only key, nor does the manifest that ships with them', () => {
    // A public setting proves that a text can be found, in the bytecode too.
    expect(holding(ACCOUNTS.EXPO_PUBLIC_ADJUST_APP_TOKEN)).toHaveLength(2);
    for (const key of Object.values(BUILD_KEYS)) {
      expect(holding(key)).toEqual([]);
      expect(manifest).not.toContain(key);
    }
  });

  test("use nothing that the phones' engine lacks", () => {
    const [script = ''] = exported.filter((file) => file.endsWith('.js')).map((file) => readFileSync(file, 'utf8'));
    expect(script).toContain('Object.entries(');
    expect(LACKING.filter((name) => script.includes(name))).toEqual([]);
  });
});

import { execFile } from 'node:child_process';
import { copyFileSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import type { Json } from '@/framework/core/http/request';
import { EXPO, prebuildArguments, ROOT } from '@/tools/native/prebuild';

type Settings = Record<string, string>;

/** Runs a script with these settings alone: the developer's own accounts must not count. */
export const runNode = async (words: string[], settings: Settings, cwd = ROOT) => {
  const { PATH, HOME, TMPDIR } = process.env;
  const env: Json = { PATH, HOME, TMPDIR, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1', ...settings };
  return (await promisify(execFile)(process.execPath, words, { cwd, env, maxBuffer: 2 ** 26 })).stdout;
};

/** A folder that is removed after the tests. */
export const scratchFolder = () => {
  const folder = mkdtempSync(join(tmpdir(), 'native-'));
  afterAll(() => rmSync(folder, { recursive: true }));
  return folder;
};

export const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map(({ parentPath, name }) => join(parentPath, name));

/** The first group of each match. */
export const matches = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, found = '']) => found);

const permissionsIn = (manifest: string, rest = '') =>
  matches(manifest, new RegExp(`<uses-permission\\s[^>]*?name="[^"]*\\.(\\w+)"${rest}`, 'g'));

/** Makes both native projects in the folder, beside links to this project's sources. */
export const makeNativeProjects = async (folder: string, settings: Settings) => {
  for (const file of ['package.json', 'app.config.js', 'react-native.config.js'])
    copyFileSync(join(ROOT, file), join(folder, file));
  for (const linked of ['node_modules', 'config', 'src']) symlinkSync(join(ROOT, linked), join(folder, linked));
  await runNode([EXPO, ...prebuildArguments('all')], settings, folder);

  const autolinking = async (command: string, platform: string) => {
    const tool = join(ROOT, 'node_modules/.bin/expo-modules-autolinking');
    return JSON.parse(await runNode([tool, command, '--platform', platform, '--json'], settings, folder));
  };
  const [android, ios, expo] = await Promise.all([
    autolinking('react-native-config', 'android'),
    autolinking('react-native-config', 'ios'),
    autolinking('resolve', 'android'),
  ]);

  const read = (file: string) => readFileSync(join(folder, file), 'utf8');
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const libraryManifests = [
    ...Object.values<Json>(android.dependencies).map(({ platforms }) => platforms.android),
    ...expo.modules.flatMap(({ projects }: Json) => projects),
  ]
    .map(({ sourceDir }) => join(sourceDir, 'src/main/AndroidManifest.xml'))
    .filter(existsSync)
    .map((file) => readFileSync(file, 'utf8'));
  const removed = permissionsIn(manifest, ' tools:node="remove"');
  const asked = new Set([manifest, ...libraryManifests].flatMap((text) => permissionsIn(text)));

  return {
    read,
    files: ['android', 'ios'].flatMap((platform) => filesIn(join(folder, platform))),
    manifest,
    /** As Gradle merges them from the app and its linked packages. What Maven's libraries add isn't seen. */
    permissions: [...asked].filter((name) => !removed.includes(name)).sort(),
    infoPlist: read('ios/BelisaNilo/Info.plist'),
    entitlements: read('ios/BelisaNilo/BelisaNilo.entitlements'),
    linked: { android: Object.keys(android.dependencies), ios: Object.keys(ios.dependencies) },
  };
};

export type NativeProjects = Awaited<ReturnType<typeof makeNativeProjects>>;

/** The texts that a property list holds under this key. */
export const plistValues = (plist: string, key: string) =>
  matches(plist, new RegExp(`<key>${key}</key>\\s*(<string>.*?</string>|<array>.*?</array>)`, 'gs')).flatMap((value) =>
    matches(value, /<string>(.*?)<\/string>/g),
  );

import { existsSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { dependencies } from '@/package.json';
import { filesIn, matches } from '@/tests/support/nativeProjects';
import { ROOT } from '@/tools/native/prebuild';

const PACKAGES = join(ROOT, 'node_modules');
const REACT_NATIVE = join(PACKAGES, 'react-native');

const sourcesIn = (folder: string, ending: RegExp) =>
  (existsSync(folder) ? filesIn(folder) : [])
    .filter((file) => ending.test(file))
    .map((file) => ({ file, source: readFileSync(file, 'utf8') }));

const classes = new Set(
  sourcesIn(join(REACT_NATIVE, 'ReactAndroid/src/main/java'), /\.(java|kt)$/).flatMap(({ source }) => {
    const [folder] = matches(source, /^package ([\w.]+)/gm);
    return matches(source, /^(?:[\w@]+ )*?(?:class|interface|object|typealias) (\w+)/gm).map((name) => `${folder}.${name}`);
  }),
);
const headers = new Set(sourcesIn(REACT_NATIVE, /\.h$/).map(({ file }) => basename(file)));

/** The build makes these from the interfaces that the packages declare. */
const GENERATED = /\.viewmanagers\.\w+$|\.R$/;
const FOR_MACOS = /^RCT(UIKit|PlatformDisplayLink)\.h$/;

const missingClasses = (source: string) =>
  matches(source, /^import (com\.facebook\.react\.(?:[a-z\d]+\.)*[A-Z]\w*)/gm).filter(
    (name) => !classes.has(name) && !GENERATED.test(name),
  );
/** What stands under a condition may be meant for an older React Native. */
const missingHeaders = (source: string) =>
  matches(source.replace(/^#if.*?^#endif/gms, ''), /^#import <React\/([^>]+)>/gm).filter(
    (name) => !headers.has(name) && !FOR_MACOS.test(name),
  );

// A native build would tell it too, but no test can make one.
test('the native packages use only what the installed React Native has', () => {
  const missing = Object.keys(dependencies).flatMap((name) =>
    [
      ...sourcesIn(join(PACKAGES, name, 'android/src'), /\.(java|kt)$/).flatMap(({ source }) => missingClasses(source)),
      ...['ios', 'apple']
        .flatMap((folder) => sourcesIn(join(PACKAGES, name, folder), /\.(h|mm?)$/))
        .flatMap(({ source }) => missingHeaders(source)),
    ].map((part) => `${name}: ${part}`),
  );
  expect(missing).toEqual([]);
});

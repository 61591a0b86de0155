import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync } from 'node:fs';
import { join, resolve } from 'node:path';

export const ROOT = resolve(__dirname, '../..');
export const EXPO = join(ROOT, 'node_modules/expo/bin/cli');

/** The template inside the `expo` package is made for a later React Native. */
const TEMPLATE = { name: 'expo-template-bare-minimum', version: '57.0.28' };

/** The template's archive, which is fetched once. */
const fetchTemplate = () => {
  const folder = join(ROOT, '.cache');
  const archive = join(folder, `${TEMPLATE.name}-${TEMPLATE.version}.tgz`);
  if (!existsSync(archive)) {
    mkdirSync(folder, { recursive: true });
    execFileSync('npm', ['pack', `${TEMPLATE.name}@${TEMPLATE.version}`, '--pack-destination', folder], { stdio: 'pipe' });
  }
  return archive;
};

/** The arguments with which Expo's CLI makes the native projects. */
export const prebuildArguments = (platform: 'android' | 'ios' | 'all') => [
  'prebuild',
  ...['--platform', platform],
  ...['--template', fetchTemplate()],
  '--no-install',
];

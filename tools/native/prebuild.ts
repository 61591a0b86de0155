import { join, resolve } from 'node:path';

export const ROOT = resolve(__dirname, '../..');
export const EXPO = join(ROOT, 'node_modules/expo/bin/cli');

/** The arguments with which Expo's CLI makes the native projects, from the template inside the `expo` package. */
export const prebuildArguments = (platform: 'android' | 'ios' | 'all') => ['prebuild', '--platform', platform, '--no-install'];

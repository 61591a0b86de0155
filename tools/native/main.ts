// `npm run android` and `npm run ios`: builds the debug app and opens it, with Metro serving the demonstration shop too.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { networkInterfaces } from 'node:os';
import { checkShopUrl, isLocalHost } from '@/config/native/checkShopUrl';
import { EXPO, prebuildArguments, ROOT } from './prebuild';
import { toolchains } from './toolchains';

type Platform = keyof typeof toolchains;

const { env } = process;
const BUILD_SETTINGS = /^(EXPO_PUBLIC|UPDATES|APPLE|GOOGLE|FACEBOOK|SENTRY)_/;

const expo = (...words: string[]) => {
  const { status } = spawnSync(process.execPath, [EXPO, ...words], { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
};

/** An iPhone needs this machine's address. The simulator shares its `localhost`, and Android does by Expo's `adb reverse`. */
const metroHost = (platform: Platform, words: string[]) => {
  if (platform === 'android' || !words.some((word) => /^(-d|--device)/.test(word))) return 'localhost';
  const addresses = Object.values(networkInterfaces()).flatMap((entries) => entries ?? []);
  const own = addresses.find(({ family, internal, address }) => family === 'IPv4' && !internal && isLocalHost(address));
  if (!own) throw new Error('The iPhone reaches the shop over the local network, and this machine is in none.');
  return own.address;
};

/** Changes with everything that the native projects are made from. */
const fingerprint = () => {
  const nativeConfig = readdirSync('config/native').map((name) => `config/native/${name}`);
  const files = ['package-lock.json', 'app.config.js', 'config/project.ts', 'config/plugins.ts', ...nativeConfig];
  const settings = Object.entries(env).filter(([name]) => BUILD_SETTINGS.test(name));
  const inputs = [settings.sort(), files.map((file) => readFileSync(file, 'utf8'))];
  return createHash('sha256').update(JSON.stringify(inputs)).digest('hex');
};

/** Prebuild never takes a setting out of an existing project, so a stale one is made anew. A current one keeps its build. */
const makeProject = (platform: Platform) => {
  const [stamp, current] = [`${platform}/.fingerprint`, fingerprint()];
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === current) return;
  rmSync(platform, { recursive: true, force: true });
  expo(...prebuildArguments(platform));
  writeFileSync(stamp, current);
};

const main = (platform: Platform, words: string[]) => {
  process.chdir(ROOT);
  for (const file of ['.env.local', '.env']) if (existsSync(file)) process.loadEnvFile(file);

  const port = env.RCT_METRO_PORT ?? '8081';
  env.EXPO_PUBLIC_BASE_URL ??= `http://${metroHost(platform, words)}:${port}/`;
  checkShopUrl(env.EXPO_PUBLIC_BASE_URL);
  Object.assign(env, toolchains[platform]());

  console.log(`The app's shop: ${env.EXPO_PUBLIC_BASE_URL}`);
  makeProject(platform);
  expo(`run:${platform}`, '--port', port, ...words);
};

try {
  main(process.argv[2] as Platform, process.argv.slice(3));
} catch (error) {
  console.error(`\n${(error as Error).message}`);
  process.exitCode = 1;
}

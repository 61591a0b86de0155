import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

const { env } = process;

const ANDROID_SDKS = ['Library/Android/sdk', 'Android/Sdk', 'Android/sdk'].map((folder) => join(homedir(), folder));
const STUDIO_JAVAS = [
  '/Applications/Android Studio.app/Contents/jbr/Contents/Home',
  '/opt/android-studio/jbr',
  '/usr/local/android-studio/jbr',
  '/snap/android-studio/current/jbr',
  join(homedir(), 'android-studio/jbr'),
];

const works = (command: string, ...words: string[]) => spawnSync(command, words).status === 0;

const android = () => {
  const named = env.ANDROID_HOME ?? env.ANDROID_SDK_ROOT;
  const sdk = (named ? [named] : ANDROID_SDKS).find((folder) => existsSync(join(folder, 'platform-tools')));
  if (!sdk) {
    throw new Error(
      "Android Studio isn't installed, or its SDK wasn't found. Get it from https://developer.android.com/studio and open it " +
        'once, so that it installs the SDK and an emulator. Set ANDROID_HOME if the SDK lies in an unusual place.',
    );
  }
  // The system's own Java is often too old or too new for Gradle.
  const java = env.JAVA_HOME ?? STUDIO_JAVAS.find((folder) => existsSync(folder));
  if (!java && !works('java', '-version')) throw new Error("Java wasn't found. Set JAVA_HOME to Android Studio's `jbr` folder.");
  return { ANDROID_HOME: sdk, ...(java && { JAVA_HOME: java }) };
};

const ios = () => {
  if (process.platform !== 'darwin') throw new Error("Xcode isn't installed: the iOS app can only be built on a Mac.");
  if (!works('xcodebuild', '-version')) {
    throw new Error(
      "Xcode isn't installed. Get it from the App Store, open it once, and run `sudo xcode-select -s /Applications/Xcode.app`.",
    );
  }
  return {};
};

/** Each returns the variables that lead the build to its tools, or throws with what is missing. */
export const toolchains = { android, ios };

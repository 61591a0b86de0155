/*
 * Runs `syncUpdates` with the update service and the system dialog mocked, and reads the outcome
 * from the dialogs, the restarts and the `kept` storage. An update passes through `isOffered`,
 * `install` and the dialog, whose first button restarts the app. The last group loads the app
 * config in a Node process of its own to see which update settings the native builds get.
 */
import { execFileSync } from 'node:child_process';
import { staticTextMaps } from '@/config/staticTextMaps';
import { bundleUpdates } from '@/framework/core/platform/bundleUpdates';
import { systemDialog } from '@/framework/core/platform/systemDialog';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { CodepushStatus, syncUpdates } from '@/framework/core/updates';
import { openCore } from '@/tests/support/core';

jest.mock('@/framework/core/platform/systemDialog', () => ({ systemDialog: jest.fn() }));
jest.mock('@/framework/core/platform/bundleUpdates', () => ({
  bundleUpdates: { isOffered: jest.fn(), install: jest.fn(), restart: jest.fn() },
}));
const service = jest.mocked(bundleUpdates);
const dialogs = () => jest.mocked(systemDialog).mock.calls.map(([dialog]) => dialog);

let kept: Map<string, string>;
beforeEach(() => {
  // The reset also wipes the mocked answers, so `isOffered` gets its `true` afterwards. `install`
  // is left answering `undefined`, which counts as no update.
  jest.resetAllMocks();
  kept = openCore().kept;
  service.isOffered.mockResolvedValue(true);
});

// `mandatory` brings up the dialog, and the description `forceUpdate` takes its second button
// away; that description without `mandatory` asks nothing. With no language chosen the words are
// English.
test.each([
  [{ mandatory: true }, undefined, ['Update available: Install, Ignore']],
  [{ mandatory: true }, 'tr', ['Yeni Güncelleme Mevcut: Yükle, İptal']],
  [{ mandatory: true, description: 'forceUpdate' }, 'tr', ['Yeni Güncelleme Mevcut: Yükle']],
  [{ description: 'forceUpdate' }, 'tr', []],
  [undefined, 'tr', []],
])('the update %j in the language %s asks %j', async (update, language, asked) => {
  ServiceContainer.add(
    'language',
    staticTextMaps.languageConfig.find(({ key }) => key === language),
  );
  service.install.mockResolvedValue(update);
  await syncUpdates();
  expect(dialogs().map(({ title, buttons }) => `${title}: ${buttons.map(({ text }) => text).join(', ')}`)).toEqual(asked);
  expect(service.restart).not.toHaveBeenCalled();

  // Rows without a dialog fall through the optional calls and expect 0 restarts; the others expect
  // 1.
  dialogs()[0]?.buttons[0]?.onPress?.();
  expect(service.restart).toHaveBeenCalledTimes(asked.length);
});

test('an update that is refused shows nothing, and a later restart leaves no mark', async () => {
  service.install.mockRejectedValue(new Error('invalid signature'));
  await syncUpdates();
  await CodepushStatus.restartApp();
  expect([dialogs(), [...kept]]).toEqual([[], []]);
});

test('after a restart in the middle of a download the next start tries failed updates too, and only that one', async () => {
  service.install.mockImplementationOnce(() => CodepushStatus.restartApp().then(() => undefined));
  await syncUpdates();
  await syncUpdates();
  await syncUpdates();
  // The argument drops to `false` for the sync after the restart and is `true` again on the next,
  // so one start uses up the mark.
  expect(service.isOffered.mock.calls).toEqual([[true], [false], [true]]);
});

describe('the native builds', () => {
  const UPDATES_URL = 'https://updates.example/manifest';
  const updatesWith = (settings: object) => {
    // With `-e` a relative `require` starts from the working directory, so the tests have to run
    // from the project's root.
    const script = `process.stdout.write(JSON.stringify(require('./app.config.js').updates))`;
    // `settings` comes last to win over the blanks, which in turn hide the machine's own values. A
    // variable that is `undefined` isn't passed on to the process at all.
    const env = { ...process.env, UPDATES_URL: '', UPDATES_CERTIFICATE: '', UPDATES_KEY_ID: undefined, ...settings };
    return JSON.parse(execFileSync(process.execPath, ['-e', script], { env, encoding: 'utf8' }));
  };

  test('ask for no update without a certificate', () => {
    expect(updatesWith({ UPDATES_URL })).toEqual({ enabled: false });
  });

  test('with one, check each update against it and leave it to the app when to look', () => {
    expect(updatesWith({ UPDATES_URL, UPDATES_CERTIFICATE: './certificate.pem' })).toEqual({
      enabled: true,
      url: UPDATES_URL,
      checkAutomatically: 'NEVER',
      codeSigningCertificate: './certificate.pem',
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    });
  });
});

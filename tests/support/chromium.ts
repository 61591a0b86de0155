import { execSync } from 'node:child_process';

/** The headless shell comes first: it opens a page in half the time, since it builds no browser window round it. */
const FIND_BROWSER = 'command -v chromium-headless-shell || command -v chromium || command -v google-chrome';

export const launchOptions = {
  executablePath: process.env.CHROMIUM ?? execSync(FIND_BROWSER).toString().trim(),
  args: ['--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync'],
};

export const phoneOptions = { viewport: { width: 390, height: 844 }, hasTouch: true, locale: 'tr-TR' };

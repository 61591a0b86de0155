import { execSync } from 'node:child_process';

export const launchOptions = {
  executablePath: process.env.CHROMIUM ?? execSync('command -v chromium || command -v google-chrome').toString().trim(),
  args: ['--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync'],
};

export const phoneOptions = { viewport: { width: 390, height: 844 }, hasTouch: true, locale: 'tr-TR' };

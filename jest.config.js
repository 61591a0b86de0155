/** The browser's half of every module: tests need no phone. */
module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: 'node',
  setupFiles: ['<rootDir>/tools/jest.exit.js', '<rootDir>/tools/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/tests/support/faults.ts'],
  testMatch: ['<rootDir>/tests/{core,containers,ui,shop,plugins}/**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/$1' },
  transformIgnorePatterns: ['/node_modules/(sharp|@img|jquery)/'],
  testTimeout: 30_000,
};

const { existsSync } = require('node:fs');
const path = require('node:path');

// Gradle and CocoaPods read this file without Expo's CLI, which is what loads these files for everything else.
for (const file of ['.env.local', '.env'].map((name) => path.join(__dirname, name))) {
  if (existsSync(file)) process.loadEnvFile(file);
}

const { unlinkedPackages } = require('./config/native/accounts');

module.exports = {
  dependencies: Object.fromEntries(unlinkedPackages.map((name) => [name, { platforms: { android: null, ios: null } }])),
};

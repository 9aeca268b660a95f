const { getDefaultConfig } = require('expo/metro-config');

/**
 * A production bundle has the build's settings written into its files, but the bundler's cache doesn't know that:
 * a store build would take the values of the test build before it.
 */
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .map(([name, value]) => `${name}=${value}`)
  .sort()
  .join('\n');

const config = getDefaultConfig(__dirname);
module.exports =
  process.env.NODE_ENV === 'production' ? { ...config, cacheVersion: settings } : config;

/**
 * Configures Jest as two projects, one for each native platform, over the tests in src and
 * sandbox. project builds both from Expo's preset for the platform and adds the aliases, the
 * resolver and the setup files.
 */
const ES_MODULE_PACKAGES = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo',
  '@noble',
  '@shopify',
  '@vant',
  'emoji-datasource-twitter',
  'lucide-react-native',
];

/**
 * Replaces the preset's first ignore pattern with one that lets the listed packages be
 * transformed, and keeps the others. The names match as prefixes, so 'expo' also covers expo-font.
 */
function project(platform, testMatch) {
  const preset = require(`jest-expo/${platform}/jest-preset`);
  return {
    displayName: platform,
    preset: `jest-expo/${platform}`,
    roots: ['<rootDir>/src', '<rootDir>/sandbox'],
    testMatch,
    resolver: '<rootDir>/sandbox/testing/resolver.js',
    moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@sandbox/(.*)$': '<rootDir>/sandbox/$1' },
    transform: { '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
    transformIgnorePatterns: [
      `/node_modules/(?!${ES_MODULE_PACKAGES.join('|')})`,
      ...preset.transformIgnorePatterns.slice(1),
    ],
    setupFiles: ['<rootDir>/sandbox/testing/packageStandIns.tsx'],
    setupFilesAfterEnv: ['<rootDir>/sandbox/testing/setup.ts'],
  };
}

module.exports = {
  testTimeout: 60_000,
  workerIdleMemoryLimit: '1.5GB',
  // A test picks the host's platform by itself; only the sweep also runs on React Native's Android build.
  projects: [project('ios', ['**/*.test.ts?(x)']), project('android', ['**/sweep/*.test.ts'])],
};

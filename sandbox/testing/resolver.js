const fs = require('node:fs');
const path = require('node:path');
const resolveWorklets = require('react-native-worklets/jest/resolver');

const PLATFORM = path.join(__dirname, '../../src/platform');

/**
 * Tests meet the stand-in host through the browser's `.web.ts` twins. Views (`.web.tsx`) need a DOM, so they stay native.
 * A test of the device's own file names it with its extension.
 */
module.exports = (request, options) => {
  const file = resolveWorklets(request, options);
  if (!file.startsWith(PLATFORM) || request.endsWith('.ts')) return file;
  if (file === path.join(PLATFORM, 'os.ts')) return path.join(__dirname, 'os.ts');
  const twin = file.replace(/\.ts$/, '.web.ts');
  return fs.existsSync(twin) ? twin : file;
};

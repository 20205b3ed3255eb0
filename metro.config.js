const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { require: requireTypeScript } = require('tsx/cjs/api');

const { readEnvironment } = requireTypeScript('./src/app/settings/settingRules.ts', __filename);

const config = getDefaultConfig(__dirname);

// The settings become part of the transformed code, so a changed one must not find the cached code. A malformed one
// throws here, and so ends every kind of build.
config.cacheVersion = JSON.stringify(readEnvironment(process.env));

const ALIASES = { '@/': path.join(__dirname, 'src'), '@sandbox/': path.join(__dirname, 'sandbox') };
const WEB_SUPPLEMENTS = path.join(__dirname, 'src/platform/web');

function expandAlias(name) {
  const prefix = Object.keys(ALIASES).find((alias) => name.startsWith(alias));
  return prefix ? path.join(ALIASES[prefix], name.slice(prefix.length)) : name;
}

/** The file of ours, if any, that stands in for a module of react-native-web. It may import the original. */
function findSupplement(filePath, importer) {
  const name = /react-native-web\/dist\/(?:cjs\/)?exports\/(.+?)(?:\/index)?\.js$/.exec(
    filePath.replaceAll('\\', '/'),
  )?.[1];
  if (!name) return undefined;
  return ['.ts', '.tsx']
    .map((extension) => path.join(WEB_SUPPLEMENTS, name + extension))
    .find((candidate) => candidate !== importer && fs.existsSync(candidate));
}

config.resolver.resolveRequest = (context, name, platform) => {
  const resolved = context.resolveRequest(context, expandAlias(name), platform);
  if (platform !== 'web' || resolved.type !== 'sourceFile') return resolved;
  const filePath = findSupplement(resolved.filePath, context.originModulePath);
  return filePath ? { type: 'sourceFile', filePath } : resolved;
};

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;

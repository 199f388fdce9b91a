const { execFileSync } = require('node:child_process');
const { getDefaultConfig } = require('expo/metro-config');

const { checkSettings } = require('./scripts/checkSettings');

const config = getDefaultConfig(__dirname);

// The browser's barcode reader.
config.resolver.assetExts.push('wasm');

// The app reads this package as modules, its types' companion as scripts: one copy serves both.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    name === 'react-redux' ? { ...context, isESMImport: true } : context,
    name,
    platform,
  );

// What a module needs is started when it is first used, so that the app's start doesn't pay for every screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.transformer.asyncRequireModulePath = require.resolve('./src/platform/requireLater');

// Settings are written into a build's code, but the cache doesn't notice when they change.
if (process.env.NODE_ENV === 'production') {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  config.cacheVersion = JSON.stringify(settings.sort());
}

// Gradle and Xcode ask so for the code of a release, and whoever makes an update over the air. A development build
// gets its code from this machine; what is only built to be tried here says so.
const isExport = process.argv.some((argument) => /^export(:embed)?$/.test(argument));
if (isExport && process.env.NODE_ENV === 'production' && !process.env.BUILT_TO_TRY) {
  checkSettings(process.env);
  // What the app asks the services isn't kept in compiled form: there may be none, or that of last time.
  execFileSync(process.execPath, ['--import', 'tsx', 'scripts/compileGraphql.ts'], {
    cwd: __dirname,
    stdio: 'inherit',
  });
}

module.exports = config;

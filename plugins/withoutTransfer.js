const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const domains = ['root', 'file', 'database', 'sharedpref', 'external'];

const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <device-transfer>
${domains.map((domain) => `    <exclude domain="${domain}" />`).join('\n')}
  </device-transfer>
</data-extraction-rules>
`;

const withRules = (config) =>
  withDangerousMod(config, [
    'android',
    (android) => {
      const folder = join(android.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'no_transfer.xml'), rules);
      return android;
    },
  ]);

/** Since Android 12, who moves to a new phone takes along what an app keeps, though the app allows no backup. */
module.exports = (config) =>
  withAndroidManifest(withRules(config), (android) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    application['android:dataExtractionRules'] = '@xml/no_transfer';
    return android;
  });

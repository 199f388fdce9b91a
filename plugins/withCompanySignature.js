const { withAppBuildGradle } = require('expo/config-plugins');

/** Where the generated project says how releases are signed: with the template's key, which everybody has. */
const publicKey = /(release \{(?:\s*\/\/.*)*\s*signingConfig signingConfigs\.)debug/;

const settings = `
/** A setting of the build's environment, or else of the app's .env file. */
def setting = { name ->
    def file = new File(rootDir, '../.env')
    def line = file.exists() ? file.readLines('UTF-8').find { it.startsWith(name + '=') } : null
    System.getenv(name) ?: line?.substring(name.length() + 1)?.trim()?.replaceAll(/^(["'])(.*)\\1$/, '$2')
}
def keySettings = ['ANDROID_KEYSTORE', 'ANDROID_KEYSTORE_PASSWORD', 'ANDROID_KEY_ALIAS', 'ANDROID_KEY_PASSWORD']
def missing = keySettings.findAll { !setting(it) }

gradle.taskGraph.whenReady { graph ->
    def isRelease = graph.allTasks.any { it.project == project && it.name ==~ /(package|sign).*Release(Bundle)?/ }
    if (isRelease && missing) {
        throw new GradleException('A release is signed with the company\\'s own key. Not set: ' + missing.join(', '))
    }
}

android {`;

const companyKey = `signingConfigs {
        company {
            if (!missing) {
                storeFile rootDir.parentFile.toPath().resolve(setting('ANDROID_KEYSTORE')).toFile()
                storePassword setting('ANDROID_KEYSTORE_PASSWORD')
                keyAlias setting('ANDROID_KEY_ALIAS')
                keyPassword setting('ANDROID_KEY_PASSWORD')
            }
        }`;

function replaceOnce(text, pattern, replacement) {
  if (text.split(pattern).length !== (pattern instanceof RegExp ? 3 : 2)) {
    throw new Error(`The generated Android project has changed: no single ${pattern} in app/build.gradle`);
  }
  return text.replace(pattern, replacement);
}

/**
 * Signs Android releases with the company's own key, and refuses to build one without it: with the public key of
 * the project's template anybody could make an "update" for a handset. Gradle reads the secrets when it signs, so
 * that the generated project holds none.
 */
module.exports = (config) =>
  withAppBuildGradle(config, (gradle) => {
    let { contents } = gradle.modResults;
    contents = replaceOnce(contents, '\nandroid {', () => settings);
    contents = replaceOnce(contents, 'signingConfigs {', () => companyKey);
    gradle.modResults.contents = replaceOnce(contents, publicKey, (_, before) => `${before}company`);
    return gradle;
  });

const { withXcodeProject } = require('expo/config-plugins');

/** Where no team is set, the push library sets one called "undefined", and Xcode looks for it. */
module.exports = (config) =>
  withXcodeProject(config, (ios) => {
    const { attributes } = ios.modResults.getFirstProject().firstProject;
    const targets = Object.values(attributes.TargetAttributes ?? {});
    const builds = Object.values(ios.modResults.pbxXCBuildConfigurationSection());
    for (const settings of [...targets, ...builds.map(({ buildSettings = {} }) => buildSettings)]) {
      for (const name of ['DevelopmentTeam', 'DEVELOPMENT_TEAM']) if (!settings[name]) delete settings[name];
    }
    return ios;
  });

const requireLater = require('expo/internal/async-require-module');

const { isSharedCodeHere, loadSharedCode } = require('./loadSharedCode');

/** Runs for each `import()`: what comes later may need the code that several screens share, so that comes first. */
const requireAfterShared = (...args) =>
  isSharedCodeHere() ? requireLater(...args) : loadSharedCode().then(() => requireLater(...args));

module.exports = Object.assign(requireAfterShared, requireLater);

/** To tests, a font is the name of its file. */
module.exports = { process: (_, file) => ({ code: `module.exports = ${JSON.stringify(file)};` }) };

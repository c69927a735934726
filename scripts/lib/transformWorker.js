const { unstable_transformerPath } = require('expo/metro-config');

const worker = require(unstable_transformerPath);

/**
 * Browsers read a large table several times faster as JSON text than as JavaScript; the phone's engine precompiles it.
 */
module.exports = {
  ...worker,
  transform(config, projectRoot, filename, data, options) {
    if (options.platform !== 'web' || !filename.endsWith('texts/strings.json'))
      return worker.transform(config, projectRoot, filename, data, options);
    const text = JSON.stringify(JSON.parse(data.toString()));
    const code = Buffer.from(`module.exports = JSON.parse(${JSON.stringify(text)});`);
    return worker.transform(config, projectRoot, `${filename}.js`, code, options);
  },
};

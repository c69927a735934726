const { default: Sequencer } = require('@jest/test-sequencer');

/** Tests of the whole app take longest. Begun last, they would keep everybody waiting. */
module.exports = class SlowestFirst extends Sequencer {
  sort(tests) {
    const isSlow = ({ path }) => Number(/\.phone\.test\.|allRoutes/.test(path));
    return [...super.sort(tests)].sort((one, other) => isSlow(other) - isSlow(one));
  }
};

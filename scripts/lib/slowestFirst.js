const { default: Sequencer } = require('@jest/test-sequencer');

/** The phone's tests read the whole app anew. Begun last, they would keep everybody waiting. */
module.exports = class SlowestFirst extends Sequencer {
  sort(tests) {
    const isSlow = ({ path }) => Number(path.includes('.phone.test.'));
    return [...super.sort(tests)].sort((one, other) => isSlow(other) - isSlow(one));
  }
};

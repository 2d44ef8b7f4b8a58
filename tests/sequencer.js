const Sequencer = require("@jest/test-sequencer").default;

/** Until Jest has timed the tests, it starts with the largest files. This one is small, but takes long. */
const isLong = ({ path }) => /hostileTaps/.test(path);

module.exports = class extends Sequencer {
  sort(tests) {
    return super.sort(tests).sort((one, other) => isLong(other) - isLong(one));
  }
};

const Sequencer = require("@jest/test-sequencer").default;

/** Jest takes large files for long ones, until it has timed them. This one is short, and goes through a long table. */
const isLong = ({ path }) => /hostileTaps/.test(path);

module.exports = class extends Sequencer {
  sort(tests) {
    return super.sort(tests).sort((one, other) => isLong(other) - isLong(one));
  }
};

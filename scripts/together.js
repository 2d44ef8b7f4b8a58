const { availableParallelism, totalmem } = require("node:os");

// A Mac reports little free memory, since it fills what programs leave with copies of files.
const memory = process.platform === "darwin" ? totalmem() / 2 : process.availableMemory();

/**
 * How many test files or journeys run side by side. Each takes half a gigabyte. There are more of them than cores, since
 * each waits for a third of its time.
 */
exports.TOGETHER = Math.ceil(Math.min(availableParallelism() * 1.5, memory / 2 ** 29));

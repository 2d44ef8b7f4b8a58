/**
 * Decides which code a browser loads when, in a release.
 *
 * The code of a screen loads when the screen is first opened. Expo puts all code that two screens share into one file,
 * and loads that before the first page, which would grow with every feature. This script divides the file: shared code
 * from a feature's folder goes into a file for that feature, all other shared code into one more file, the kit's.
 * src/device/scripts.web.ts loads these files with the first screen that needs them.
 *
 * Expo has no setting for this. So the script replaces the step in which Expo names the files, since that step knows
 * them all. If a later version of Expo has no such step, the shared code loads with the first page again, and the check
 * of the first page's size fails.
 */
const { basename, join } = require("node:path");

const LOADER = join(__dirname, "../../src/device/scripts.web.ts");

const expo = { paths: [require.resolve("expo/metro-config")] };
const step = require(require.resolve("@expo/metro-config/build/serializer/computeChunkFilenames", expo));
const nameFiles = step.precomputeChunkFilenames;

const ownerOf = ({ path }) => /[\\/]src[\\/]features[\\/]([^\\/]+)/.exec(path)?.[1] ?? "kit";

/** Divides the file with the shared code (`common`) into one file for each feature, and one for the kit. */
function divide(common, files) {
  const shared = new Map();
  for (const module of common.deps) {
    const owner = ownerOf(module);
    if (!shared.has(owner)) {
      const file = new common.constructor(`/shared-${owner}.js`, [], common.graph, common.options, true, true);
      file.requiredChunks = common.requiredChunks;
      shared.set(owner, file);
    }
    shared.get(owner).deps.add(module);
  }
  files.delete(common);
  for (const file of files) file.requiredChunks.delete(common);
  for (const file of shared.values()) files.add(file);
}

step.precomputeChunkFilenames = (plan) => {
  const { chunks: files, chunksByPath } = plan;
  const common = [...files].find(({ name }) => name === "/__common.js");
  const loader = [...files].find(({ deps }) => [...deps].some(({ path }) => path === LOADER));
  // Phones have a single file, and the pages in their web views don't use this loader.
  if (!common || !loader) return nameFiles(plan);

  divide(common, files);
  const open = [...files].filter(({ sealed }) => !sealed); // a worker's file holds everything that it needs
  const fileOf = new Map(open.flatMap((file) => [...file.deps].map(({ path }) => [path, file])));
  const imports = (file, later) =>
    [...file.deps]
      .flatMap(({ dependencies }) => [...dependencies.values()])
      .filter(({ data }) => !!data.data.asyncType === later && data.data.asyncType !== "worker")
      .map(({ absolutePath }) => absolutePath);

  /** A file and all files that its modules need. Each comes after the files that it needs itself. */
  const withNeeds = (file, found = new Set(), seen = new Set()) => {
    if (!file?.isAsync || seen.has(file)) return found;
    seen.add(file);
    for (const path of imports(file, false)) withNeeds(fileOf.get(path), found, seen);
    return found.add(file);
  };

  // This has to be known before the files get their names: a file's name depends on its content and on the files that
  // it loads.
  const opened = new Map();
  for (const file of open) {
    for (const path of imports(file, true)) {
      const needed = [...withNeeds(fileOf.get(path))];
      if (needed.length) opened.set(path, needed);
      for (const other of needed) file.getAsyncChunkTargets(chunksByPath).add(other);
    }
  }
  const names = nameFiles(plan);
  for (const [path, needed] of opened) {
    const [own, ...shared] = needed.map((file) => names.get(file)).reverse();
    const address = { isAsync: true };
    chunksByPath.set(path, address);
    names.set(address, [own, ...shared.reverse().map((name) => basename(name))].join("#"));
  }
  return names;
};

/**
 * Which code a browser fetches when, in a release.
 *
 * Screens load when they are first opened. Expo gathers all that two of them share into one file and fetches it before
 * the first page, which would grow with every feature. Here that file is divided: what the screens of one feature share
 * becomes that feature's file, the rest the kit's. They are fetched with the first screen that needs them, by
 * src/device/scripts.web.ts.
 *
 * Expo has no setting for this. Its step that names the files knows them all, so it is taken from there; should a later
 * version do without that step, the shared code loads with the first page again and the check of its size tells.
 */
const { basename, join } = require("node:path");

const LOADER = join(__dirname, "../../src/device/scripts.web.ts");

const expo = { paths: [require.resolve("expo/metro-config")] };
const step = require(require.resolve("@expo/metro-config/build/serializer/computeChunkFilenames", expo));
const nameFiles = step.precomputeChunkFilenames;

const ownerOf = ({ path }) => /[\\/]src[\\/]features[\\/]([^\\/]+)/.exec(path)?.[1] ?? "kit";

/** Puts the modules of the file that all share into one file for each owner. */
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
  // Phones have one file for all, and what they draw in a web view has no such loader.
  if (!common || !loader) return nameFiles(plan);

  divide(common, files);
  const open = [...files].filter(({ sealed }) => !sealed); // a worker has all that it needs
  const fileOf = new Map(open.flatMap((file) => [...file.deps].map(({ path }) => [path, file])));
  const imports = (file, later) =>
    [...file.deps]
      .flatMap(({ dependencies }) => [...dependencies.values()])
      .filter(({ data }) => !!data.data.asyncType === later && data.data.asyncType !== "worker")
      .map(({ absolutePath }) => absolutePath);

  /** The file and all that its modules need, each after those that it needs itself. */
  const withNeeds = (file, found = new Set(), seen = new Set()) => {
    if (!file?.isAsync || seen.has(file)) return found;
    seen.add(file);
    for (const path of imports(file, false)) withNeeds(fileOf.get(path), found, seen);
    return found.add(file);
  };

  // A file's name follows from its content and from the files that it names.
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

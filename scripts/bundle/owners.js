/**
 * In a browser's release, what a feature offers is fetched piece by piece. `import { chooseCard } from "../students"` would
 * bring along all that the feature's index.ts names, and the first page would grow with every feature that it uses one
 * thing of. So the Babel plugin asks for "../students?chooseCard", and the bundler finds the file that owns the name.
 */
const { readFileSync } = require("node:fs");
const { dirname, join } = require("node:path");

const isFeature = (path) => /[\\/]src[\\/]features[\\/][\w-]+$/.test(path);

exports.askOwners = ({ types }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { source, specifiers } = path.node;
      if (!source.value.startsWith(".") || !isFeature(join(dirname(filename), source.value))) return;
      const askFor = (specifier) =>
        types.importDeclaration([specifier], types.stringLiteral(`${source.value}?${specifier.imported.name}`));
      path.replaceWithMultiple(specifiers.map(askFor));
    },
  },
});

/** What `resolve` finds for "../students?chooseCard"; index.ts itself where it gives the thing another name. */
exports.findOwner = (resolve, request) => {
  const [feature, name] = request.split("?");
  const index = resolve(feature);
  for (const [, names, file] of readFileSync(index.filePath, "utf8").matchAll(/^export \{([^}]*)\} from "(.*)";$/gm))
    if (names.split(",").some((other) => other.trim() === name)) return resolve(file, index.filePath);
  return index;
};

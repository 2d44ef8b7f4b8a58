/**
 * Lets a release for browsers load only what it needs of another feature. `import { chooseCard } from "../students"`
 * would load everything that the feature's index.ts names, and the first page would grow with each feature that it
 * uses. So the Babel plugin turns the import into one from "../students?chooseCard", and the bundler finds the file
 * that defines `chooseCard`.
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

/**
 * Finds the file for an import such as "../students?chooseCard". That is index.ts itself if it exports something under
 * another name than the defining file.
 */
exports.findOwner = (resolve, request) => {
  const [feature, name] = request.split("?");
  const index = resolve(feature);
  for (const [, names, file] of readFileSync(index.filePath, "utf8").matchAll(/^export \{([^}]*)\} from "(.*)";$/gm))
    if (names.split(",").some((other) => other.trim() === name)) return resolve(file, index.filePath);
  return index;
};

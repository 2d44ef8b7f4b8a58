/** Decides which file the bundler takes for an import, where that isn't the file that Node.js would take. */
const { findOwner } = require("./owners");

const empty = { type: "empty" };

/** For browsers, leaves out parts of packages that would only make the first page heavier. */
function findForBrowsers(resolve, name, origin) {
  // Two packages import immer in different ways, and each would get a copy of its own.
  if (name === "immer") return resolve(name, origin, { isESMImport: true });
  // The theme library needs only five things of React Native, but would get all of it.
  if (/^react-native(-web\/dist\/index)?$/.test(name) && /[\\/]@shopify[\\/]restyle[\\/]/.test(origin))
    return resolve("./views", __filename);
  // Nothing uses these lists, since FlashList draws all lists.
  if (/\/Animated(Flat|Section)List$/.test(name)) return empty;
  // The pages in a phone's web view import this, although it only serves development.
  if (name === "@expo/metro-runtime") return empty;
  if (/^\..*\?\w+$/.test(name)) return findOwner(resolve, name);
  return resolve(name);
}

/**
 * While developing, gives glyphs.ts the complete icon fonts. So a new icon shows at once, before the small fonts are
 * made anew.
 */
function findAllSigns(resolve, name, origin) {
  if (!/[\\/]src[\\/]device[\\/]glyphs\.ts$/.test(origin)) return undefined;
  const [, file, type] = /\/signs\/(\w+)\.(ttf|json)$/.exec(name) ?? [];
  const folder = { ttf: "Fonts", json: "glyphmaps" }[type];
  return file && resolve(`@expo/vector-icons/build/vendor/react-native-vector-icons/${folder}/${file}.${type}`);
}

exports.resolveRequest = (context, request, platform) => {
  const resolve = (name, originModulePath = context.originModulePath, options = {}) =>
    context.resolveRequest({ ...context, originModulePath, ...options }, name, platform);
  const whole = context.dev && findAllSigns(resolve, request, context.originModulePath);
  if (whole) return whole;
  return platform === "web" ? findForBrowsers(resolve, request, context.originModulePath) : resolve(request);
};

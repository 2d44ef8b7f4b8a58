/** What the bundler finds under a name, where that isn't what Node.js would find. */
const { findOwner } = require("./owners");

const empty = { type: "empty" };

/** In browsers, parts of packages that would only make the first page heavier. */
function findForBrowsers(resolve, name, origin) {
  // Two packages ask for it in two ways, and would get a copy each.
  if (name === "immer") return resolve(name, origin, { isESMImport: true });
  // The theme library wants five things of React Native and would get all of it.
  if (/^react-native(-web\/dist\/index)?$/.test(name) && /[\\/]@shopify[\\/]restyle[\\/]/.test(origin))
    return resolve("./views", __filename);
  // Lists are drawn by FlashList.
  if (/\/Animated(Flat|Section)List$/.test(name)) return empty;
  // What is drawn in a phone's web view asks for it; it serves development alone.
  if (name === "@expo/metro-runtime") return empty;
  if (/^\..*\?\w+$/.test(name)) return findOwner(resolve, name);
  return resolve(name);
}

/** While developing, glyphs.ts gets every sign of the icon fonts, not only those in use when they were last made. */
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

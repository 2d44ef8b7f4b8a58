// `npm run native` generates the native projects of an institution's release, in the folders android and ios.
await import("./ready.mjs");
process.env.NODE_ENV = "production"; // so that Expo reads .env.production
process.argv.push("prebuild", "--clean");
await import("expo/bin/cli");

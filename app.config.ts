import type { ConfigContext, ExpoConfig } from "expo/config";
import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const { UPDATE_SERVER, UPDATE_CERTIFICATE, EXPO_PUBLIC_API_LINK, EXPO_PUBLIC_ADMISSION_LINK } = process.env;

/** The hosts whose https links open the application. Without these environment variables no link does. */
const hosts = [EXPO_PUBLIC_API_LINK, EXPO_PUBLIC_ADMISSION_LINK].flatMap((link) => (link ? new URL(link).host : []));

/**
 * Permissions that only a debug build needs, to draw its warnings over other applications. It asks for them in a
 * manifest of its own.
 */
const unused = ["android.permission.SYSTEM_ALERT_WINDOW"];
const withoutUnused: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    AndroidConfig.Permissions.removePermissions(manifest.modResults, unused);
    return manifest;
  });

/** Adds to app.json what depends on the environment variables of a build. */
export default ({ config }: ConfigContext) =>
  ({
    ...config,
    plugins: [...(config.plugins ?? []), withoutUnused],
    ios: { ...config.ios, associatedDomains: hosts.map((host) => `applinks:${host}`) },
    android: {
      ...config.android,
      intentFilters: hosts.map((host) => ({
        action: "VIEW",
        autoVerify: true,
        data: [{ scheme: "https", host }],
        category: ["BROWSABLE", "DEFAULT"],
      })),
      googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
      // Without a key the application crashes when it shows a map. With a wrong key the map stays empty.
      config: { googleMaps: { apiKey: process.env.GOOGLE_MAPS_KEY ?? "none" } },
    },
    runtimeVersion: { policy: "appVersion" },
    // Updates are only loaded if a certificate proves who has made them. The application itself asks when to load one.
    updates:
      UPDATE_SERVER && UPDATE_CERTIFICATE
        ? {
            url: UPDATE_SERVER,
            checkAutomatically: "NEVER",
            codeSigningCertificate: UPDATE_CERTIFICATE,
            codeSigningMetadata: { keyid: "main", alg: "rsa-v1_5-sha256" },
          }
        : { enabled: false },
  }) as ExpoConfig;

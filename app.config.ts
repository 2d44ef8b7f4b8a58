import type { ConfigContext, ExpoConfig } from "expo/config";
import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const { UPDATE_SERVER, UPDATE_CERTIFICATE, EXPO_PUBLIC_API_LINK, EXPO_PUBLIC_ADMISSION_LINK } = process.env;

/** The hosts whose https links open the application; a build that names none has none. */
const hosts = [EXPO_PUBLIC_API_LINK, EXPO_PUBLIC_ADMISSION_LINK].flatMap((link) => (link ? new URL(link).host : []));

/** Only a developer's warnings are drawn over other applications, and debug builds ask for that in their own manifest. */
const unused = ["android.permission.SYSTEM_ALERT_WINDOW"];
const withoutUnused: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    AndroidConfig.Permissions.removePermissions(manifest.modResults, unused);
    return manifest;
  });

/** What the surroundings of a build add to app.json. */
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
      // Without any key the map would end the application; with a wrong one it stays empty.
      config: { googleMaps: { apiKey: process.env.GOOGLE_MAPS_KEY ?? "none" } },
    },
    runtimeVersion: { policy: "appVersion" },
    // Scripts are taken over the air only when a certificate proves who made them; the application itself asks for them.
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

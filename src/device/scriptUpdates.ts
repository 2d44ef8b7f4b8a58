import * as Updates from "expo-updates";

/**
 * Updates of the application's scripts, which don't go through the store. They have to be signed. If a build's
 * configuration names no certificate for the signature, the build takes no updates.
 */
export const scriptUpdates = {
  /** "v" and the number of the running update. Empty for the scripts that came with the installation. */
  label: (Updates.manifest as { metadata?: { label?: string } }).metadata?.label ?? "",
  isAvailable: async () => Updates.isEnabled && (await Updates.checkForUpdateAsync()).isAvailable,
  /** Gives true if an update is ready for the next start. `progress` goes from 0 to 1. */
  download: async (tell: (progress: number) => void) => {
    const subscription = Updates.addUpdatesStateChangeListener(({ context }) => {
      if (context.isDownloading) tell(context.downloadProgress);
    });
    try {
      return (await Updates.fetchUpdateAsync()).isNew;
    } finally {
      subscription.remove();
    }
  },
  restart: () => Updates.reloadAsync(),
};

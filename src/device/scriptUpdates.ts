import * as Updates from "expo-updates";

/**
 * Newer scripts of the application, taken over the air. They are on only in a build whose configuration names the
 * certificate that they have to be signed with.
 */
export const scriptUpdates = {
  /** "v" and the number of the running script; the one that came with the installation has none. */
  label: (Updates.manifest as { metadata?: { label?: string } }).metadata?.label ?? "",
  isAvailable: async () => Updates.isEnabled && (await Updates.checkForUpdateAsync()).isAvailable,
  /** Resolves to whether a newer script is ready for the next start. `progress` goes from 0 to 1. */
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

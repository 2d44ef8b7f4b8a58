import { useEffect, useRef, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Icons } from "../components/look/Icons";
import { showFloatingToast } from "../core/messages";
import { Box, inkFor, Text } from "../core/theme";
import { useReachability } from "../device/network";

/** Shows a strip while the internet can't be reached, and a toast when it is back. */
export function OfflineBanner() {
  const reachable = useReachability();
  const [offline, setOffline] = useState(false);
  const wasOffline = useRef(false);
  const { top } = useSafeAreaInsets();

  // Null means that the phone doesn't know. That often happens just before the line is back, so the last known state
  // stays.
  useEffect(() => {
    if (reachable === null) return;
    if (reachable && wasOffline.current)
      showFloatingToast({
        type: "success",
        text1: "Internet telah kembali",
        text2: "Anda dapat melanjutkan aktifitas anda.",
      });
    wasOffline.current = !reachable;
    setOffline(!reachable);
  }, [reachable]);

  if (!offline) return null;
  return (
    <Box
      flexDirection="row"
      justifyContent="center"
      alignItems="center"
      backgroundColor="warning"
      paddingBottom="xs"
      style={{ paddingTop: Math.max(top, 4) }}
      accessibilityRole="alert"
    >
      <Icons.Ionicons name="alert-circle" color={inkFor("warning")} size={16} />
      <Text variant="caption" color={inkFor("warning")} fontSize={14} fontWeight="bold" marginLeft="xs" flexShrink={1}>
        Tidak ada koneksi internet.
      </Text>
    </Box>
  );
}

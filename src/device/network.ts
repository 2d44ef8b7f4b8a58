import NetInfo from "@react-native-community/netinfo";
import { useSyncExternalStore } from "react";

/** True or false once the phone knows; null while it doesn't. */
export type Reachability = boolean | null;

let current: Reachability = null;

const subscribe = (onChange: () => void) =>
  NetInfo.addEventListener(({ isInternetReachable }) => {
    current = isInternetReachable;
    onChange();
  });

export const useReachability = (): Reachability =>
  useSyncExternalStore(
    subscribe,
    () => current,
    () => null,
  );

export const isReachable = async (): Promise<boolean> => (await NetInfo.fetch()).isInternetReachable === true;

import { useEffect } from "react";
import { BRANCH_APP_DATA } from "../core/branchConfig";
import { initializeHeaders, initializePesantren, setShowPaymentCart } from "../core/slices/main";
import { useAppDispatch, useAppSelector } from "../core/store";
import { preloadSlides } from "./rootRoutes";

/** Prepares the session for the screens, and calls `onEnd` when the splash screen has been shown long enough. */
export function useStart(milliseconds: number, onEnd: () => void) {
  const dispatch = useAppDispatch();
  const onboarded = useAppSelector(({ main }) => main.onboarded);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, with the state that was restored
  useEffect(() => {
    dispatch(initializePesantren(BRANCH_APP_DATA));
    dispatch(initializeHeaders());
    dispatch(setShowPaymentCart(false));
    if (onboarded) preloadSlides();
    const timer = setTimeout(onEnd, milliseconds);
    return () => clearTimeout(timer);
  }, []);
}

import { useEffect, useMemo, useRef } from "react";
import type { Code } from "./codes";
import { useLoaded } from "./useLoaded";

const encoders = () => import("./codes");

/** A text as a barcode or QR code. Undefined until the encoders have loaded, or if the text can't be encoded. */
export function useCode(text: string, format: string, onError?: (error: unknown) => void): Code | undefined {
  const ready = useLoaded(encoders);
  const { code, error } = useMemo((): { code?: Code; error?: unknown } => {
    try {
      return { code: ready?.encode(text, format) };
    } catch (error) {
      return { error };
    }
  }, [ready, text, format]);

  const tell = useRef(onError);
  tell.current = onError;
  useEffect(() => {
    if (error) tell.current?.(error);
  }, [error]);
  return code;
}

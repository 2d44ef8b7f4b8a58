import { type ComponentType, type ReactElement, useEffect, useState } from "react";
import { Box } from "../../core/theme";
import { Spinner } from "../look/Spinner";
import { Failed } from "./Failed";

export type Load = () => Promise<{ default: ComponentType<never> }>;

interface Source {
  screen?: ComponentType<object>;
  fetch: () => Promise<void>;
}

function LazyScreen({ source, ...props }: { source: Source }) {
  const [state, setState] = useState<"loading" | "failed" | "ready">(source.screen ? "ready" : "loading");
  useEffect(() => {
    if (state !== "loading") return;
    let shown = true;
    source.fetch().then(
      () => shown && setState("ready"),
      () => shown && setState("failed"),
    );
    return () => {
      shown = false;
    };
  }, [state, source]);

  const Screen = source.screen;
  if (Screen && state === "ready") return <Screen {...props} />;
  if (state === "failed") return <Failed what="Halaman" onRetry={() => setState("loading")} />;
  return (
    <Box flex={1} justifyContent="center" backgroundColor="white">
      <Spinner />
    </Box>
  );
}

/** A screen whose code loads when it is first opened. A load that fails, as it may without a connection, can be tried again. */
export function lazyScreen(load: Load): ((props: object) => ReactElement) & { preload: () => void } {
  const source: Source = {
    fetch: async () => {
      source.screen = (await load()).default as ComponentType<object>;
    },
  };
  const screen = (props: object) => <LazyScreen source={source} {...props} />;
  /** Loads the code ahead of the first opening. */
  return Object.assign(screen, { preload: () => void source.fetch().catch(() => {}) });
}

import type { Root } from "../src/app/routeParams";
import type { station } from "../src/app/stacks";
import type { Stack } from "../src/components/page/routes";
import type { RegisterSteps } from "../src/features/account/routes";

/** What can be opened from inside one of the stacks in `Outer`: its own routes, which hide others of their names. */
export type Within<Outer, Name extends keyof Outer> = Outer[Name] extends { screen: Stack<infer Inner> }
  ? Inner & Omit<Outer, keyof Inner>
  : never;

export type { Root };
export type Registering = Root & typeof RegisterSteps.routes;
/** A phone at a gate has a root of its own. */
export type Gate = Pick<Root, "main"> & { "e-attendance": typeof station };

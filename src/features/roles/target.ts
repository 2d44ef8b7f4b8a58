import { navigate, type RouteParams } from "../../core/navigation";

type Stack = "academics" | "achievement" | "alumni" | "attendance" | "koperasi" | "library" | "scoring" | "tahfidz";
type Inside<Params> = Params extends { screen: infer Screen; params?: infer Own }
  ? [screen: Screen, params?: Own]
  : Params extends undefined
    ? []
    : never;

/** A screen of another feature's stack or, if none is named, the stack's first screen. */
export type Target = { [Name in Stack]: [stack: Name, ...inside: Inside<RouteParams[Name]>] }[Stack];

export const open = ([stack, screen, params]: Target, go: (stack: Stack, params?: never) => void = navigate): void =>
  go(stack, (screen ? { screen, params } : undefined) as never);

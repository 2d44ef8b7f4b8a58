import { navigate } from "../../core/navigation";

/** A screen of another feature's stack; without one, the stack's first. */
export type Target = [stack: string, screen?: string, params?: object];

export const open = ([stack, screen, params]: Target, go = navigate): void =>
  go(stack, screen ? { screen, params } : undefined);

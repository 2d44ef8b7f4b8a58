import type { ComponentType, ReactElement } from "react";

declare module "react-native" {
  /** Of React Native for the browser only: an element of the page that takes this library's styles. */
  export function unstable_createElement<Props>(type: string | ComponentType<Props>, props: Props): ReactElement;
}

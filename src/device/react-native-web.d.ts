import type { ComponentType, ReactElement } from "react";

declare module "react-native" {
  /** Only in React Native for browsers: makes an element of the page that takes the library's styles. */
  export function unstable_createElement<Props>(type: string | ComponentType<Props>, props: Props): ReactElement;
}

/** What a link has to hand over to a screen. */
type Read<Screen> = Screen extends (props: infer Props) => unknown
  ? Props extends { route: { params: infer Params } }
    ? Params
    : undefined
  : never;
export type LinkTo<Screen> = (
  name: string,
  ...params: undefined extends Read<Screen> ? [params?: Read<Screen> | Record<string, never>] : [params: Read<Screen>]
) => void;

/** The service answers each request whose address ends with `path` with a success, but without data. */
export function tellsNothing(path: string): void {
  const { fetch } = global;
  jest
    .spyOn(global, "fetch")
    .mockImplementation(async (address, init) =>
      String(address).endsWith(path) ? Response.json({ status: "success" }) : fetch(address, init),
    );
}

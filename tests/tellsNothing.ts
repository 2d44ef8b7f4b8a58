/** To each request whose address ends so, the service says that all is well, and nothing more. */
export function tellsNothing(path: string): void {
  const { fetch } = global;
  jest
    .spyOn(global, "fetch")
    .mockImplementation(async (address, init) =>
      String(address).endsWith(path) ? Response.json({ status: "success" }) : fetch(address, init),
    );
}

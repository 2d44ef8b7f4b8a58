/** Changes the data of every reply before the application gets it. */
export function alter(change: (data: unknown, address: string) => unknown) {
  const { fetch } = global;
  jest.spyOn(global, "fetch").mockImplementation(async (address, init) => {
    const response = await fetch(address, init);
    const { data, ...reply } = await response.json();
    return Response.json({ ...reply, data: change(data, String(address)) }, response);
  });
}

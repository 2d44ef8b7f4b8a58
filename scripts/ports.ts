import { createServer } from "node:net";

const isFree = (port: number) =>
  new Promise<boolean>((done) => {
    const server = createServer();
    server.once("error", () => done(false));
    server.listen(port, () => server.close(() => done(true)));
  });

/** The first free port, beginning with `wished`. */
export async function freePort(wished: number): Promise<number> {
  for (let port = wished; port < wished + 100; port++) if (await isFree(port)) return port;
  throw new Error(`No port is free from ${wished} to ${wished + 99}.`);
}

import type { ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { serve } from "@hono/node-server";
import { RESPONSE_ALREADY_SENT } from "@hono/node-server/utils/response";

type Handler = (request: Request) => Response | Promise<Response>;

/**
 * Serves over HTTP on a port, or on any free one; a handler that fails breaks the connection. Browsers repeat what got no
 * word by themselves, but not what breaks off.
 */
export const listen = (handler: Handler, port = 0): Promise<{ port: number; close: () => void }> =>
  new Promise((done, fail) => {
    const fetch = async (request: Request, { outgoing }: { outgoing: ServerResponse }) => {
      try {
        return await handler(request);
      } catch (error) {
        if ((error as Error).cause === "cut") outgoing.destroy();
        else outgoing.writeHead(200, { "Content-Length": 2 }).write("{", () => outgoing.destroy());
        return RESPONSE_ALREADY_SENT;
      }
    };
    // Long enough for whoever types meanwhile: as on real lines, the next request takes the same connection.
    const server = serve({ fetch: fetch as never, port, serverOptions: { keepAliveTimeout: 60_000 } });
    server.on("error", fail);
    server.on("listening", () =>
      done({ port: (server.address() as AddressInfo).port, close: () => void server.close() }),
    );
  });
